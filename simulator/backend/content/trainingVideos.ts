/*
 * Lists workout lessons for a watch model and remembers how far each was watched. At every request
 * the fixed sections and films are joined with what the account holds: its progress under
 * `trainingVideos` and the exercises recorded during a lesson. The second route writes the
 * progress that the first one reads. Lesson ids tie the two together, so they have to stay the
 * same from one request to the next.
 */
import { ACTIVITY_NAME, ACTIVITY_TYPE_BY_PROVIDER, type ActivityName } from '@/core/constants/activities';
import { held } from '../records/heldRecords';
import { DONE, type Routes, recordsOf } from '../routes';
import { modelOf } from './modelOf';
import pictures from './pictures.json';

/** Open films of the Blender Foundation play in place of lessons. */
const FILMS: [id: string, seconds: number][] = [
  ['aqz-KE-bpKQ', 635],
  ['eRsGyueVLvQ', 888],
  ['R6MlUcmOul8', 734],
  ['TLkA0RELQ1g', 654],
  ['WhWc3b3KhnY', 464],
  ['SkVqJ1SGeL0', 150],
];

/**
 * Found by a lesson's position in its section. The longest sections have five lessons, so a sixth
 * would need a sixth level here.
 */
const LEVELS = ['BEGINNER', 'BEGINNER', 'INTERMEDIATE', 'INTERMEDIATE', 'ADVANCED'];

/** What the pictures of a section show. */
type Drawn = 'yoga' | 'gym' | 'bike' | 'dance' | 'functional';

/** A section is called after the exercise that the watch records while its lessons play. */
const SECTIONS: { name: ActivityName; drawn: Drawn; lessons: string[] }[] = [
  {
    name: ACTIVITY_NAME.YOGA,
    drawn: 'yoga',
    lessons: [
      'Respire, alongue a coluna e aprenda as primeiras posturas. Você só precisa de um tapete.',
      'Saudação ao sol passo a passo, no seu ritmo.',
      'Posturas em pé para ganhar equilíbrio e firmeza nas pernas.',
      'Sequência para soltar os ombros e o quadril depois de um dia sentado.',
      'Inversões e posturas de força, com variações para cada nível.',
    ],
  },
  {
    name: ACTIVITY_NAME.GYM,
    drawn: 'gym',
    lessons: [
      'Aprenda a postura correta no agachamento, na remada e no supino.',
      'Treino de corpo inteiro com halteres leves.',
      'Pernas e glúteos: quatro séries com descanso curto.',
      'Peito, costas e braços em supersérie.',
      'Treino de força com cargas altas. Aqueça bem antes de começar.',
    ],
  },
  {
    name: ACTIVITY_NAME.BIKE,
    drawn: 'bike',
    lessons: [
      'Ajuste o banco e o guidão e pedale em ritmo leve.',
      'Subidas curtas para acostumar as pernas à carga.',
      'Tiros de um minuto com recuperação ativa.',
      'Uma serra inteira sem sair do lugar.',
    ],
  },
  {
    name: ACTIVITY_NAME.DANCING,
    drawn: 'dance',
    lessons: [
      'Passos básicos de forró para dançar na sala.',
      'Samba no pé, devagar e depois no ritmo.',
      'Uma coreografia completa de axé. Prepare a água!',
    ],
  },
  {
    name: ACTIVITY_NAME.FUNCTIONAL_TRAINING,
    drawn: 'functional',
    lessons: [
      'Circuito de cinco movimentos com o peso do corpo.',
      'Mobilidade e força para o dia a dia.',
      'Circuito intenso: 40 segundos de esforço, 20 de descanso.',
    ],
  },
];

/**
 * Ids come from positions: the first lesson of the first section is '101', the first of the fourth
 * '401'. Progress is kept under them, so moving a section or a lesson hands its progress to
 * another one.
 */
const lessonsOf = ({ name, drawn, lessons }: (typeof SECTIONS)[number], place: number) =>
  lessons.map((description, index) => {
    // Each section starts one film later and wraps around: place 4 with index 2 gives 6 % 6 = 0,
    // the first film again. The remainder always lies within the list, so the defaults only
    // satisfy the types.
    const [film = '', seconds_duration = 0] = FILMS[(place + index) % FILMS.length] ?? [];
    return {
      id: `${place + 1}0${index + 1}`,
      name,
      episode: index + 1,
      available: true,
      difficult: LEVELS[index],
      description,
      seconds_duration,
      thumbnail: pictures[`${drawn}Poster`],
      link: `https://www.youtube.com/watch?v=${film}`,
    };
  });

/**
 * The two members don't depend on each other: a lesson may be completed with 0 seconds watched, as
 * '101' is in the demonstration account.
 */
interface Progress {
  seconds_watched: number;
  training_completed: boolean;
}

export type VideoProgress = Record<string, Progress>;

/**
 * Shared by the lessons without a record. It is spread into each answer, never handed out itself.
 */
const UNSEEN: Progress = { seconds_watched: 0, training_completed: false };

export const trainingVideoRoutes: Routes = {
  'GET /trainningVideos': ({ query }, context) => {
    // A slug that leads to no codes gives an empty table, and the answer is then an empty list
    // with status 200.
    const codes = ACTIVITY_TYPE_BY_PROVIDER[String(modelOf(query.get('slug')))] ?? {};
    const progress = recordsOf<VideoProgress>(context.account, 'trainingVideos', {});
    const exercises = held(context, 'exercises');
    // Goes by the order of the list, not by comparing times: of several exercises with the same
    // lesson the last in the list counts.
    const lastWith = (id: string) => exercises.findLast(({ videoId }) => videoId === id)?.at;
    // Built from the whole of SECTIONS and filtered only afterwards, because `place` goes into the
    // ids. Were the gym section filtered out first, the bike lessons would slip from '301' to
    // '201' and show the wrong progress.
    const sections = SECTIONS.map((section, place) => ({
      name: section.name,
      exercise_type: String(codes[section.name]),
      icon: pictures[`${section.drawn}Icon`],
      iconSelected: pictures[`${section.drawn}IconSelected`],
      videos: lessonsOf(section, place).map((video) => ({
        ...video,
        ...(progress[video.id] ?? UNSEEN),
        exercise_id: lastWith(video.id)?.toString() ?? null,
      })),
    }));
    return { status: 200, body: sections.filter(({ name }) => name in codes) };
  },

  'POST /training_videos/update_seconds_watched': ({ query }, { account }) => {
    // Replaces the whole record, so a smaller number of seconds overwrites a larger one. Anything
    // but the text 'true' counts as not completed.
    recordsOf<VideoProgress>(account, 'trainingVideos', {})[query.get('id') ?? ''] = {
      seconds_watched: Number(query.get('seconds_watched')),
      training_completed: query.get('trainning_completed') === 'true',
    };
    return DONE;
  },
};
