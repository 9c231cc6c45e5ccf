import { seededRandom } from 'simulator/life/seededRandom';
import { checkFeatureByDevice, DEVICE, hasTrait } from '@/core/capabilities';
import { DEVICE_MODELS } from '@/core/constants/deviceModels';
import { pass, SECOND } from './clock';
import { Phone, type Shown } from './phone';
import type { ScreenName } from './phoneApp';
import type { Wishes } from './wishes';

/** It follows the others, and each model has other ones. */
const ALL_NOTIFICATIONS = 'Todas as notificações';

/** The cards whose dialog has one wheel. */
const NUMBERS = ['Calorias', 'Passos', 'Distância', 'Peso(kg)', 'Altura(m)'];

/** Whoever hasn't heard of a failure by then takes it for saved. */
const LONGEST_SAVE = 20 * SECOND;

const SAVES_AT_ONCE = ['Preferences', 'Favorites'];

const isAlarm = (name: string) => name.startsWith('Alarme das ');

/** Where a person's hands and eyes are on his phone, and what he has changed with them. */
export class User extends Phone {
  /** What he has touched on the open screen, and how he found it there. */
  private edited: Shown = {};
  private found: Shown = {};
  private hasSwitchedAll = false;
  /** What is being saved for him, until he is told what became of it. */
  private saving?: { since: number; toldBefore: number; isSilent: boolean; grants: (() => void)[] };
  private savedAt = 0;
  isSignedIn = false;
  /** Whether the backend answers him late. */
  isSlow = false;
  /** Decides what he does. */
  random = seededRandom(this.name);

  constructor(
    name: string,
    private readonly wishes: Wishes,
    private readonly tell: (event: string) => void,
    /** Who shares it likes the same few screens. */
    private readonly taste: string,
  ) {
    super(name);
  }

  get isWaiting() {
    return this.saving !== undefined;
  }

  get isHome() {
    return this.app.openScreen() === 'Home';
  }

  private oneOf<Choice>(choices: readonly Choice[]) {
    return choices[Math.floor(this.random.between(0, choices.length))] as Choice;
  }

  /** What the screen's values go by. Some watches hold alarms of their own, and each model has other faces. */
  bookOf(screen: string) {
    if (screen === 'Reminder' && this.keepsAlarms) return `${this.name}'s ${screen}`;
    return screen === 'Favorites' ? `${this.model}'s ${screen}` : screen;
  }

  private get keepsAlarms() {
    return hasTrait(this.model, 'keepsAlarms');
  }

  private get setsGoalsOnWatch() {
    return checkFeatureByDevice(this.model, DEVICE.SET_GOALS_ON_WATCH.LABEL) && this.app.hasSynced();
  }

  get canSetOnWatch() {
    return this.keepsAlarms || this.setsGoalsOnWatch;
  }

  /** The phone has yet to hear of it. */
  setsOnWatch() {
    const { between, chance } = this.random;
    if (this.setsGoalsOnWatch && chance(0.5)) {
      const calories = 5 * Math.round(between(20, 200));
      this.app.watch.setOnWatch({ goals: { calories } });
      this.wishes.add('SetGoals: Calorias', this.name, `${calories}`);
      return this.tell(`  ${calories} calories`);
    }
    const [hour, minute] = [Math.floor(between(0, 24)), Math.floor(between(0, 60))];
    const alarm = { enable: true, position: '9', hour, minute, repeat: '1111111', type: 42, alarmName: '' };
    this.app.watch.setOnWatch({ alarms: [alarm] });
    const time = [hour, minute].map((part) => `${part}`.padStart(2, '0')).join(':');
    this.wishes.add(`${this.bookOf('Reminder')}: Alarme das ${time}`, this.name, 'on')();
    this.tell(`  an alarm at ${time}`);
  }

  async signsIn() {
    this.isSignedIn = true;
    if (!this.isRunning) this.startApp();
    // Without a net he couldn't.
    this.app.backend.recover();
    await pass(SECOND);
    await Promise.all([this.app.signIn('demo@orvalen.example', 'Orvalen2026'), pass(SECOND)]);
  }

  async signsOut() {
    this.app.open('SignOut');
    await pass(SECOND);
    this.press('Sair do aplicativo');
    // What the account has yet to get is brought to it first.
    await pass(5 * SECOND);
    this.isSignedIn = false;
    this.wishes.forget(`${this.name}'s `);
  }

  async pairsWatch(model = this.oneOf(DEVICE_MODELS)) {
    this.tell(`  ${model}`);
    this.wishes.forget(`${this.name}'s `);
    // It is looked for where it lies.
    this.app.watch.restoreConnection();
    await Promise.all([this.app.watch.pair(model), pass(SECOND)]);
  }

  async endsApp() {
    this.endApp();
    this.forgetsEdits();
    this.saving = undefined;
  }

  async opensScreen() {
    const offered = this.app.offeredScreens();
    const liked = offered.filter((name) => seededRandom(`${this.taste} ${name}`).chance(0.25));
    const screen = this.oneOf(liked.length > 0 ? liked : offered);
    this.forgetsEdits();
    this.app.open(screen);
    await pass(SECOND);
    if (this.app.openScreen() === screen) await this.changesSomething();
    else this.tell(`  ${screen} closes at once`);
  }

  async changesSomething() {
    const before = this.shown();
    const isForAll = await this.touchSomething(before);
    if (isForAll) this.hasSwitchedAll = true;
    await pass(SECOND);
    const after = this.shown();
    const changed = Object.keys({ ...before, ...after }).filter(
      (name) => name !== ALL_NOTIFICATIONS && (isForAll || before[name] !== after[name]),
    );
    this.tell(
      `  ${this.app.openScreen()}: ${changed.map((name) => `${name} ${after[name] ?? 'deleted'}`).join(', ')}`,
    );
    for (const name of changed) {
      if (!(name in this.found)) this.found[name] = before[name];
      this.edited[name] = after[name];
    }
    if (SAVES_AT_ONCE.includes(String(this.app.openScreen()))) this.waits(true);
    // It is saved by itself, with what he had changed before, also where the watch is gone before he leaves.
    else if (changed.some((name) => after[name] === undefined)) this.wishesForIt();
  }

  /** Answers how to tell that it came true. */
  private wishesForIt() {
    const book = this.bookOf(String(this.app.openScreen()));
    const touched = Object.entries(this.edited);
    const isChanged = ([name, value]: (typeof touched)[number]) => value !== this.found[name];
    // Who switches all decides also on those that stay as they are.
    const wanted = this.hasSwitchedAll ? touched : touched.filter(isChanged);
    const grants = wanted.map(([name, value]) => this.wishes.add(`${book}: ${name}`, this.name, value));
    // While all are as he found them, nothing is saved.
    return touched.some(isChanged) ? grants : [];
  }

  /** Answers whether he has switched all at once. */
  private async touchSomething(shown: Shown) {
    const { chance, between } = this.random;
    const names = Object.keys(shown);
    const alarms = names.filter(isAlarm);
    const numbers = names.filter((name) => NUMBERS.includes(name) && /\d/.test(shown[name] ?? ''));
    const switches = names.filter((name) => /^(on|off)$/.test(shown[name] ?? ''));

    if (this.app.openScreen() === 'Reminder' && (alarms.length === 0 || chance(0.5))) {
      this.press('Criar alarme');
      await pass(SECOND);
      await this.turn('Horas', between(0, 12));
      await this.turn('Minutos', between(0, 12));
      this.press('Salvar');
    } else if (alarms.length > 0 && chance(0.4)) {
      const deletion = `Excluir alarme${this.oneOf(alarms).slice('Alarme'.length)}`;
      // A new one lies open, and can't be deleted.
      if (this.has(deletion)) this.press(deletion);
    } else if (numbers.length > 0) {
      this.pressCard(this.oneOf(numbers));
      await pass(SECOND);
      // Saving what he found is a decision where the value has changed meanwhile, and the game couldn't tell.
      await this.turn(undefined, this.oneOf([-3, -2, -1, 1, 2, 3]));
      this.press('Salvar');
    } else if (switches.length > 0) {
      const name = this.oneOf(switches);
      this.flip(name);
      return name === ALL_NOTIFICATIONS;
    }
    return false;
  }

  async leavesScreen() {
    const shown = this.shown();
    const { edited, found } = this;
    const deleted = Object.keys(edited).filter((name) => found[name] && !edited[name]);
    // One that couldn't be deleted shows again; while that is tried, he hears only of a failure.
    for (const name of deleted) edited[name] = shown[name];
    this.waits(deleted.length > 0);
    this.press('Voltar');
  }

  private forgetsEdits() {
    this.edited = {};
    this.found = {};
    this.hasSwitchedAll = false;
  }

  /** `isSilent` where he hears only of a failure. */
  private waits(isSilent = false) {
    const grants = this.wishesForIt();
    this.edited = {};
    // Any other screen stays open where it wasn't saved.
    if (isSilent) this.found = {};
    this.saving = { since: Date.now(), toldBefore: this.app.toasts.length, isSilent, grants };
  }

  /**
   * Notes what the app has told him of what is being saved. A save sends all settings: one that is slow may undo what
   * the other's has brought since it began, and no phone can know.
   */
  hears(other: User) {
    if (!this.isRunning || !this.saving) return;
    const { since, toldBefore, isSilent, grants } = this.saving;
    const told = this.app.toasts.slice(toldBefore);
    const hasFailed = told.some((toast) => toast?.type === 'customError');
    const isSaved = told.some((toast) => toast?.title === 'Salvo com sucesso!');
    const hasSomethingToSave = isSilent || told.some((toast) => toast?.buttonText);
    const isOver = Date.now() - since >= (hasSomethingToSave ? LONGEST_SAVE : SECOND);
    if (!hasFailed && !isSaved && !isOver) return;
    const isDone = isSaved || (!hasFailed && (isSilent || !hasSomethingToSave));
    const isRace = other.isSlow && (other.isWaiting || other.savedAt >= since);
    if (isDone && !isRace) for (const grant of grants) grant();
    this.saving = undefined;
    this.savedAt = Date.now();
  }

  /** What a screen says, if the watch has it. */
  async reads(screen: ScreenName): Promise<Shown> {
    if (!this.app.offeredScreens().includes(screen)) return {};
    this.app.open(screen);
    await pass(SECOND);
    const { [ALL_NOTIFICATIONS]: _, ...shown } = this.shown();
    this.press('Voltar');
    await pass(SECOND);
    return shown;
  }
}
