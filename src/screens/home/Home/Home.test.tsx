/*
 * Checks what the home screen does by itself over time: asking for live values, allowing automatic
 * syncs and opening its dialogs one after another. The tests steer a simulated watch and fake time
 * through shared helpers, and read or change the app's state through `stores`. Much depends on how
 * many seconds pass between the steps, so the waits are part of what is tested.
 */
import { screen } from '@testing-library/react-native';
import { dayjs } from 'ui-kit/base';
import { DEVICE_MODEL, type DeviceModel } from '@/core/constants/deviceModels';
import { SyncStep } from '@/core/constants/sync';
import { Storage } from '@/core/storage';
import { Smartwatch } from '@/watch/Smartwatch';
import {
  comeBack,
  happens,
  leave,
  navigation,
  openHome,
  press,
  shows,
  stores,
} from '../../../../test/openHome';
import { appBecomes, setUpPhone } from '../../../../test/syncingApp';
import { passInSteps, passUntil, SECOND } from '../../../../test/time';

const { KOVA, KOVA_VESK, KOVA_VESK_GPS, TARN } = DEVICE_MODEL;

const FIRMWARE = 'Nova atualização disponível';
const ANNOUNCEMENT = 'O modo claro chegou!';
const RATING = 'Avalie nosso aplicativo!';
const APPEARANCE = 'Aparência';

/**
 * Gives the visible ones in this fixed order, not in the order of their opening. An exact
 * comparison thus also proves that no other dialog of the four is open.
 */
const dialogs = () => [FIRMWARE, ANNOUNCEMENT, RATING, APPEARANCE].filter(shows);

/**
 * Writes the flag to storage directly, so it has to be set before the home screen opens.
 */
const owesAnnouncement = (isOwed: boolean) =>
  Storage.persist('useOrvalenThemeData-setShouldShowThemeArrivedModal', isOwed);

/**
 * Returns only when the sync is completed; the waits that follow it are counted from there.
 */
async function sync() {
  await happens(stores.sync.actions.startSync);
  await passUntil(() => stores.sync.data.syncStep === SyncStep.COMPLETED);
}

/**
 * Stays for three seconds, long enough for a dialog that is due to open.
 */
async function visitAgain() {
  await leave();
  await comeBack();
  await passInSteps(3 * SECOND);
}

beforeEach(async () => {
  await setUpPhone();
  owesAnnouncement(false);
});

it.each([
  [KOVA, 2],
  [TARN, 0],
])('asks a %s %i times in ten seconds for live values, and never unseen or away', async (model, times) => {
  // Counted once at the end, over ten seconds in view, six on another screen and six back home
  // without a connection. The last two stretches must add nothing to the first.
  const asked = jest.spyOn(Smartwatch, 'getLiveData');
  await openHome(model);
  await passInSteps(10 * SECOND);
  await leave();
  await passInSteps(6 * SECOND);
  await happens(simulator.watch.dropConnection);
  await comeBack();
  await passInSteps(6 * SECOND);
  expect(asked).toHaveBeenCalledTimes(times);
});

it('lets syncs start by themselves again after a pairing that lay above it', async () => {
  await openHome(KOVA);
  await leave();
  // Puts the block in place by hand, as a pairing would leave it; coming back home has to lift it.
  stores.sync.actions.addAutomaticSyncBlock('PAIRING');
  await comeBack();
  await appBecomes('active');
  await passInSteps(4 * SECOND);
  expect(shows('Puxando Dados')).toBe(true);
});

describe('a new firmware', () => {
  async function awaitOffer(model: DeviceModel) {
    await openHome(model);
    await passInSteps(4 * SECOND);
    await sync();
    // Nothing may show 1.5 seconds after the sync, but the offer must be there at 2.5.
    await passInSteps(1.5 * SECOND);
    expect(dialogs()).toEqual([]);
    await passInSteps(SECOND);
    expect(dialogs()).toEqual([FIRMWARE]);
  }

  it.each([
    [KOVA_VESK, ['Nova versão 2.1.0', 'Arquivo 1: 1433.60 KB', 'Arquivo 3: 208.00 KB'], /MB/],
    [KOVA_VESK_GPS, ['Nova versão 2.2.0'], /MB|Arquivo/],
    [TARN, ['Nova versão 1.4.0', '2.30 MB'], /Arquivo/],
  ])('is offered once for a %s, after its sync', async (model, lines, absent) => {
    await awaitOffer(model);
    // Filtering the expected lines together with the pattern must leave just the lines, so one
    // check covers what is shown and what must be missing.
    expect([...lines, absent].filter(shows)).toEqual(lines);
    await press('Atualizar depois');
    await sync();
    await passInSteps(3 * SECOND);
    expect(dialogs()).toEqual([]);
  });

  it.each<[string, () => Promise<unknown>, () => Promise<unknown>]>([
    ['on another screen', leave, comeBack],
    ['in another dialog', () => press('Conectado'), () => press('Continuar conectado')],
  ])('waits for a user who is %s', async (_, turnAway, turnBack) => {
    // He was asked for a rating yesterday.
    Storage.persist('lastEvaluationTime', dayjs().subtract(1, 'day').format('DD/MM/YYYY HH:mm'));
    await openHome(TARN);
    await passInSteps(4 * SECOND);
    await turnAway();
    await sync();
    await passInSteps(3 * SECOND);
    // Includes hidden elements, so an offer that had opened beneath the other screen or dialog
    // would be found too.
    expect(screen.queryByText(FIRMWARE, { hidden: true })).toBeNull();
    await turnBack();
    await passInSteps(2.5 * SECOND);
    expect(dialogs()).toEqual([FIRMWARE]);
  });

  it('leads to its update', async () => {
    await awaitOffer(TARN);
    await press('Atualizar agora');
    expect(navigation.getCurrentRoute()?.params).toMatchObject({
      screen: 'FirmwareUpdate',
      params: { hasFirmwareUpdate: true, firmware: { version: '1.4.0' }, updateStarted: false },
    });
    // Coming back from the update must not bring the offer up again.
    await comeBack();
    expect(dialogs()).toEqual([]);
  });
});

it('announces the light theme once, and lets the other dialogs wait', async () => {
  // Three dialogs become due here. The announcement leads to the appearance dialog, the firmware
  // follows once that is saved, and the rating waits for the next visit.
  owesAnnouncement(true);
  await openHome(TARN);
  await sync();
  await passInSteps(3 * SECOND);
  expect(dialogs()).toEqual([ANNOUNCEMENT]);
  await press('Configurar');
  await passInSteps(3 * SECOND);
  expect(dialogs()).toEqual([APPEARANCE]);
  await press('Salvar');
  await passInSteps(2 * SECOND);
  expect(dialogs()).toEqual([FIRMWARE]);
  await press('Atualizar depois');
  await visitAgain();
  expect(dialogs()).toEqual([RATING]);
});

it('asks for a rating only who stays, after a sync, with his watch there and no dialog open, and not again', async () => {
  await openHome(KOVA);
  // A visit before any sync, which must not count.
  await visitAgain();
  await sync();
  // After the sync he is home only for a moment, then away for two seconds, then home without a
  // connection. None of these may bring up the question.
  await leave();
  await comeBack();
  await leave();
  await passInSteps(2 * SECOND);
  await happens(simulator.watch.dropConnection);
  await comeBack();
  await passInSteps(2 * SECOND);
  expect(dialogs()).toEqual([]);

  await happens(simulator.watch.restoreConnection);
  await passInSteps(2 * SECOND);
  await leave();
  await comeBack();
  // Opens another dialog right after the return, before the question has had its time.
  await press('Conectado');
  await passInSteps(SECOND);
  expect(screen.queryByText(RATING, { hidden: true })).toBeNull();
  await press('Continuar conectado');

  await visitAgain();
  expect(dialogs()).toEqual([RATING]);
  await press('talvez depois');
  // Putting it off also counts as having been asked, so another visit stays quiet.
  await visitAgain();
  expect(dialogs()).toEqual([]);
});
