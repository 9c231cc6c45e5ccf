/*
 * Answers the requests of the help centre: questions by theme, tutorial films, a contact number,
 * messages and feedback. The questions are fixed data in FAQ, which `faqFor` narrows to one model
 * and reshapes into what the app expects. The routes come in two groups: the public ones read no
 * account, while the others belong with the routes that have one. Both groups share `taken` for
 * messages, which checks that there is something to send. Nothing that a user sends is stored
 * here, so no request changes what a later one gets.
 */
import type { FaqTheme } from '@/core/backend/HelpCenter';
import { aFlag, aText, ifGiven, taking } from '../demands';
import { bodyOf, DONE, type PublicContext, type Route, type Routes, refusal } from '../routes';
import pictures from './pictures.json';

/**
 * The position gives each part its meaning, since `faqFor` takes the tuple apart in this order.
 * The content is plain text, in which \n\n makes a new paragraph and \n a new line of a numbered
 * list.
 */
type Topic = [title: string, tags: string[], content: string];

interface Theme {
  name: string;
  /**
   * May be left out, as the theme about the warranty does; `faqFor` then sends an empty text, so
   * that the field is present in each answer.
   */
  icon?: string;
  /** The models that it is about, by slug; all of them when left out. */
  models?: string[];
  /**
   * They reach the app in this order, without a number of their own.
   */
  topics: Topic[];
}

/**
 * The order here is the order of the themes in the answer, because `orderTheme` is counted from
 * it. A theme for particular models can therefore stand anywhere in the list: when it is filtered
 * out, those after it move up by one. The texts name buttons and menus of the app in quotation
 * marks, so a change of those labels has to be repeated here.
 */
const FAQ: Theme[] = [
  {
    name: 'Conexão com o celular',
    icon: pictures.bluetoothIcon,
    topics: [
      [
        'Como conectar o relógio pela primeira vez?',
        ['conexão', 'parear', 'bluetooth'],
        'Ligue o Bluetooth e a localização do celular, abra o aplicativo e toque em "Conectar relógio". Escolha o modelo, deixe o relógio ao lado do celular e confirme o pedido de pareamento.\n\nNão conecte o relógio pelas configurações de Bluetooth do celular: a conexão precisa ser feita pelo aplicativo.',
      ],
      [
        'O relógio não aparece na busca. E agora?',
        ['conexão', 'busca'],
        '1. Confira se o relógio tem bateria e está a menos de um metro do celular.\n2. Veja se ele já não está conectado a outro celular.\n3. Desligue e ligue o Bluetooth.\n4. Reinicie o relógio e tente de novo.',
      ],
      [
        'A conexão cai com frequência',
        ['conexão', 'segundo plano'],
        'Alguns celulares encerram aplicativos para poupar bateria. Nas configurações do celular, permita que o Orvalen Smartwatches funcione em segundo plano e retire-o da lista de aplicativos otimizados.',
      ],
      [
        'Posso usar o relógio com dois celulares?',
        ['conexão', 'parear'],
        'Não ao mesmo tempo. Para trocar de celular, desconecte o relógio em "Desconectar relógio" e conecte-o no novo aparelho. Seu histórico fica guardado na conta.',
      ],
    ],
  },
  {
    name: 'Bateria e carregamento',
    icon: pictures.batteryIcon,
    topics: [
      [
        'Quanto tempo dura a bateria?',
        ['bateria', 'carga'],
        'Com uso normal, de 5 a 10 dias, conforme o modelo. O GPS, a tela sempre ligada e as medições automáticas gastam mais.',
      ],
      [
        'Como carregar o relógio?',
        ['bateria', 'carregador'],
        'Limpe e seque os contatos, encaixe o carregador magnético e ligue-o a uma porta USB de 5 V e 1 A. Não use carregadores rápidos.',
      ],
      [
        'Como fazer a bateria durar mais?',
        ['bateria', 'economia'],
        'Diminua o brilho e o tempo de tela, desligue "Levantar o pulso para ligar a tela" durante a noite e aumente o intervalo do batimento automático.',
      ],
    ],
  },
  {
    name: 'Saúde e sono',
    icon: pictures.healthIcon,
    topics: [
      [
        'Os batimentos estão diferentes do esperado',
        ['batimentos', 'sensor'],
        'Use o relógio um dedo acima do osso do pulso, com a pulseira justa. Suor, tatuagens e mãos frias atrapalham o sensor. As medições são para o bem-estar e não substituem um exame.',
      ],
      [
        'Por que meu sono não foi registrado?',
        ['sono'],
        'O relógio registra o sono da noite quando você dorme pelo menos três horas com ele no pulso. Abra o aplicativo de manhã para sincronizar.',
      ],
      [
        'Como funciona a medição de oxigenação?',
        ['oxigenação', 'spo2'],
        'Sensores de luz estimam quanto oxigênio o sangue leva. Fique parado, com o braço apoiado, durante a medição. Valores entre 95% e 100% são comuns.',
      ],
      [
        'O que é a pontuação de estresse?',
        ['estresse'],
        'Ela vem da variação entre os seus batimentos: de 1 a 29 relaxado, de 30 a 59 normal, de 60 a 79 médio e a partir de 80 alto.',
      ],
    ],
  },
  {
    name: 'Exercícios',
    icon: pictures.exercisesIcon,
    topics: [
      [
        'Como começar um exercício?',
        ['exercício', 'treino'],
        'Na aba de exercícios, escolha a atividade, defina uma meta se quiser e toque em iniciar. Você também pode começar pelo próprio relógio: o resultado chega ao aplicativo na próxima sincronização.',
      ],
      [
        'Posso publicar meus exercícios no Strava?',
        ['strava', 'integração'],
        'Sim. Em Perfil, abra "Strava" e conecte sua conta. A partir daí, cada exercício sincronizado é publicado.',
      ],
      [
        'O percurso não aparece no mapa',
        ['gps', 'mapa', 'localização'],
        'Permita que o aplicativo use a localização o tempo todo e espere o sinal antes de começar. Entre prédios altos ou em lugares fechados o sinal é fraco.',
      ],
    ],
  },
  {
    name: 'GPS do relógio',
    icon: pictures.placeIcon,
    models: ['q7', 'okovagps', 'kovaveskgps'],
    topics: [
      [
        'O GPS demora a encontrar o sinal',
        ['gps', 'a-gps'],
        'Atualize os dados de GPS no aplicativo pelo menos uma vez por semana e fique parado, a céu aberto, até o relógio avisar que encontrou os satélites.',
      ],
      [
        'Preciso levar o celular para correr?',
        ['gps', 'corrida'],
        'Não. O relógio grava o percurso sozinho e o envia quando estiver perto do celular.',
      ],
    ],
  },
  {
    name: 'Notificações',
    icon: pictures.bellIcon,
    topics: [
      [
        'Não recebo notificações no relógio',
        ['notificações', 'mensagens'],
        'Em "Notificações", ligue os aplicativos que você quer ver no pulso. No Android, permita o acesso às notificações; no iPhone, ative "Compartilhar notificações do sistema" no dispositivo Bluetooth.',
      ],
      [
        'Dá para responder mensagens pelo relógio?',
        ['notificações', 'mensagens'],
        'Por enquanto, o relógio mostra as mensagens, mas a resposta é feita no celular.',
      ],
    ],
  },
  {
    name: 'Garantia e cuidados',
    topics: [
      [
        'O relógio resiste à água?',
        ['água', 'natação'],
        'Ele aguenta chuva, suor e piscina. Evite água quente, sauna e mergulho. Depois do mar, lave com água doce.',
      ],
      [
        'Como acionar a garantia?',
        ['garantia', 'suporte'],
        'A garantia é de 12 meses a partir da compra. Fale com a gente pela central de ajuda e tenha a nota fiscal à mão.',
      ],
    ],
  },
];

/**
 * Filters before it numbers, so that `orderTheme` runs from 1 without gaps. For q7 all seven
 * themes come back, with the watch's GPS as 5 and notifications as 6; for a slug that no `models`
 * list names there are six, and notifications become 5. The title of a topic also serves as its
 * `idTopic`: titles have to differ from each other, and rewording one changes the id under which
 * the app knows it. The theme's name is repeated in each topic.
 */
const faqFor = (slug: string): (FaqTheme & { darkIcon: string })[] =>
  FAQ.filter(({ models }) => !models || models.includes(slug)).map(({ name, icon, topics }, place) => ({
    theme: name,
    orderTheme: place + 1,
    darkIcon: icon ?? '',
    topics: topics.map(([topic, tags, content]) => ({ idTopic: topic, topic, theme: name, tags, content })),
  }));

/** Open films of the Blender Foundation play in place of the tutorials. */
const TUTORIALS = [
  { name: 'Conectando seu relógio', link: 'https://www.youtube.com/watch?v=aqz-KE-bpKQ' },
  { name: 'Trocando o mostrador', link: 'https://www.youtube.com/watch?v=eRsGyueVLvQ' },
  { name: 'Medindo os batimentos', link: 'https://www.youtube.com/watch?v=R6MlUcmOul8' },
  { name: 'Começando um exercício', link: 'https://www.youtube.com/watch?v=WhWc3b3KhnY' },
  { name: 'Trocando a pulseira', link: 'https://www.youtube.com/watch?v=SkVqJ1SGeL0' },
];

/** A message that says something is taken as sent. */
const taken: Route<PublicContext> = (request) => {
  // The type given to `bodyOf` is what this route expects, and the check below is what makes sure
  // of it: either field may still be missing or empty.
  const { subject, body } = bodyOf<{ subject: string; body: string }>(request);
  // Both fields are needed. A subject with an empty body gets the 422 and its message for the
  // user, while a text of nothing but spaces still counts as something.
  return subject && body ? DONE : refusal(422, 'Escreva o assunto e a mensagem.');
};

/**
 * These handlers use nothing but the request, so they work before anyone has signed in. A request
 * for questions without a slug matches no theme's `models`, and gets the themes meant for all
 * watches.
 */
export const publicHelpRoutes: Routes<PublicContext> = {
  'GET /faqs': ({ query }) => ({ status: 200, body: faqFor(query.get('smart_watch_slug') ?? '') }),
  'GET /tutorials': () => ({ status: 200, body: TUTORIALS }),
  'GET /contacts': () => ({ status: 200, body: { phone_number: '5511900000000' } }),
  'POST /support': taken,
};

/**
 * `taken` can stand here too, although it is typed for the public context, because it never looks
 * at the context. Feedback on a question has its fields described to `taking`: the topic and the
 * verdict are required, the problem and the comment may be left out.
 */
export const helpRoutes: Routes = {
  'POST /supportWithLog': taken,
  'POST /evaluation': taken,
  'POST /feedback/faq': taking(
    { topic_id: aText, is_useful: aFlag, problem: ifGiven(aText), comment: ifGiven(aText) },
    () => DONE,
  ),
};
