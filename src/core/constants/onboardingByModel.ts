/*
 * Holds the texts and picture keys of the introduction that follows a first pairing, as one
 * ordered list of pages for each model. Pages that suit several models are constants placed in
 * more than one list, and the rest are written out in the list of their model. A model without an
 * introduction has an empty list rather than no entry, because the table's type demands every
 * model. The import is of a type only, so this module names pictures without loading them.
 */
import type { onboarding } from '@/assetsV2/onboarding';
import { DEVICE_MODEL, type DeviceModel } from './deviceModels';

/**
 * The lists share some of these objects, so a page must not be changed in place: an edit for one
 * model would show up in another's introduction.
 */
export interface OnboardingPage {
  title: string;
  text: string;
  /**
   * One key of the picture table for each theme. Both are spelled out because they can't be
   * derived from each other: most end in `Dark` and `Light`, but the navigation page of `TARN` has
   * `navigationTarn` and `navigationTarnClear`. A key that the table lacks fails to compile.
   */
  images: Record<'dark' | 'light', keyof typeof onboarding>;
}

/**
 * Used by `KOVA_GPS` and `TARN`, each with pictures of its own, which is why only the text is
 * shared and not a whole page. `KOVA` has a similar text written out in its list, so a change of
 * wording here doesn't reach it.
 */
const HOW_TO_SWIPE =
  'Clique no botão lateral para acender a tela. Arraste para baixo para acessar as notificações, arraste para cima para ver informações de passos calorias e distância, arraste para esquerda para acessar o menu e para a direita acessa os atalhos das principais funções.';

/**
 * Shared by `SELA_SPORT` and `KOVA_GPS`. The text quotes the label of an entry on the device
 * screen, so the two have to be renamed together.
 */
const EXERCISE_CHANGE: OnboardingPage = {
  title: 'Troca de exercício',
  text: 'Escolha quais exercícios você deseja iniciar pelo relógio. Basta tocar em “Troca de exercício” na tela de Dispositivo.',
  images: { dark: 'exerciseChangeDark', light: 'exerciseChangeLight' },
};

/**
 * Shared by `SELA_SPORT` and `KOVA`. It tells of the phone's GPS, so it doesn't suit `KOVA_GPS`,
 * whose own page says that the watch records the route without the phone.
 */
const EXERCISES_WITH_MAP: OnboardingPage = {
  title: 'Exercícios com mapa',
  text: 'Inicie os exercícios com mapa pelo aplicativo e tenha todas as informações de percurso e distância calculada com a precisão do GPS do celular.',
  images: { dark: 'mapActivityDark', light: 'mapActivityLight' },
};

/**
 * The last page of each list that isn't empty; a new page for a model goes before it to keep that
 * order.
 */
const PROTECTED_DATA: OnboardingPage = {
  title: 'Seus dados protegidos',
  text: 'Todos os seus dados pessoais e dos históricos são cuidadosamente guardados e tratados com segurança e privacidade. Não vendemos ou fornecemos seus dados a terceiros sem seu consentimento.',
  images: { dark: 'protectedDataDark', light: 'protectedDataLight' },
};

/** The pages that introduce each model after its first pairing. */
export const onboardingByModel: Readonly<Record<DeviceModel, readonly OnboardingPage[]>> = {
  [DEVICE_MODEL.SELA_GPS]: [],
  [DEVICE_MODEL.KOVA_VESK]: [],
  [DEVICE_MODEL.KOVA_VESK_GPS]: [],
  [DEVICE_MODEL.KOVA_VESK_PIRO]: [],
  [DEVICE_MODEL.SELA_SPORT]: [
    {
      title: 'Navegação',
      text: 'Você consegue navegar pelo relógio com toques curtos e longos. Dê toques curtos no botão frontal para navegar entre as telas e pressione por alguns segundos o caso queira selecionar alguma função.',
      images: { dark: 'navigationSelaSportDark', light: 'navigationSelaSportLight' },
    },
    EXERCISE_CHANGE,
    EXERCISES_WITH_MAP,
    PROTECTED_DATA,
  ],
  [DEVICE_MODEL.KOVA]: [
    {
      title: 'Navegação',
      text: 'Clique no botão lateral para acender a tela. Arraste para baixo para acessar as notificações e para cima para ver informações de passos, calorias e distância. Arraste para esquerda para acessar o menu e para a direita para acessar os atalhos das principais funções.',
      images: { dark: 'navigationKovaDark', light: 'navigationKovaLight' },
    },
    {
      title: 'Carregando o relógio',
      text: 'Carregar o seu Orvalen Kova é simples, basta encaixar o carregador magnético na parte traseira do relógio e em seguida conectar em uma porta USB que pode ser de um computador ou um carregador com saída de até 5V.',
      images: { dark: 'chargingDark', light: 'chargingLight' },
    },
    {
      title: 'Puxar dados do relógio',
      text: 'Para conseguir puxar todas as informações do seu relógio e salvar no aplicativo, você precisará sincronizar. Para isso, basta arrastar a tela de cima para baixo na tela inicial do aplicativo.',
      images: { dark: 'dataSyncDark', light: 'dataSyncLight' },
    },
    EXERCISES_WITH_MAP,
    PROTECTED_DATA,
  ],
  [DEVICE_MODEL.KOVA_GPS]: [
    {
      title: 'Navegação',
      text: HOW_TO_SWIPE,
      images: { dark: 'navigationKovaGpsDark', light: 'navigationKovaGpsLight' },
    },
    {
      title: 'GPS integrado',
      text: 'O Orvalen Kova GPS possui GPS integrado, ou seja, você consegue capturar o percurso e a distância percorrida apenas com o seu relógio, dispensando o uso do celular durante a atividade.',
      images: { dark: 'integratedGPSDark', light: 'integratedGPSLight' },
    },
    {
      title: 'Atualização do AGPS',
      text: 'Caso o relógio solicite a atualização do AGPS, selecione a opção de “Atualizar AGPS” no menu Dispositivo.',
      images: { dark: 'agpsUpdateDark', light: 'agpsUpdateLight' },
    },
    EXERCISE_CHANGE,
    {
      title: 'Percurso do exercício',
      text: 'Você consegue ver o mapa detalhado com o percurso da sua atividade pelo aplicativo. Também consegue ver o percurso percorrido pelo relógio durante a atividade.',
      images: { dark: 'activityRouteDark', light: 'activityRouteLight' },
    },
    PROTECTED_DATA,
  ],
  [DEVICE_MODEL.TARN]: [
    {
      title: 'Navegação',
      text: HOW_TO_SWIPE,
      images: { dark: 'navigationTarn', light: 'navigationTarnClear' },
    },
    {
      title: 'Testes militares',
      text: 'Esse é o primeiro relógio brasileiro aprovado em 8 testes militares. O Orvalen tarn possui o selo MIL-STD 810H e é resistente a impacto, vibração, maresia, umidade, altitude, radiação solar e temperaturas altas e baixas.',
      images: { dark: 'militaryTestsDark', light: 'militaryTestsLight' },
    },
    PROTECTED_DATA,
  ],
};
