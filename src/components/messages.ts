/**
 * Holds fixed Portuguese texts for the user, grouped by subject, with no logic or state. Some are
 * whole sentences, others are pieces of one whose spaces at the ends matter when they are put
 * together. One group is spread into another, so the order of those two declarations counts as
 * well.
 */
export const GENERAL_MESSAGES = {
  savedSuccessfully: 'Salvo com sucesso!',
  sentSuccessfully: 'Enviado com sucesso!',
  deletedSuccessfully: 'Excluído com sucesso!',
  updateFinished: 'Atualização concluída!',
  stayDuringUpdate: 'Não saia dessa tela ou bloqueie o seu celular durante a atualização.',
};

export const NOT_SAVED = 'Não foi possível salvar. Tente novamente.';

export const NO_LOCATIONS = 'Não há localizações registradas.';

/**
 * Titles with capitals, unlike `StravaMsgs.privacyPolicies`, which is in lower case to fit inside
 * a sentence.
 */
export const SignUpMessages = {
  useTerms: 'Termos de Uso',
  consentTerms: 'Termos de Consentimento',
  privacyPolicies: 'Políticas de Privacidade',
};

/**
 * The first two name what is lost, the account's data and then the watch's own; the third is the
 * question that follows from them.
 */
export const DeleteAccountMsgs = {
  delete1: 'Ao deletar sua conta você perderá todos os dados e não será possível recupera-los.',
  delete2: 'O relógio também voltará para a formatação original de fábrica e perderá os dados salvos.',
  delete3: 'Tem certeza que deseja continuar?',
};

/**
 * The `explanation` texts speak to a user who isn't connected yet, the `disconnect` ones to a user
 * who is. `disconnectExplanation` describes where the sync icon is on the home screen, and
 * `disconnectExplanation3` quotes the label in `disconnectButton`, so a change to either place or
 * label has to be made here too.
 */
export const StravaMsgs = {
  explanation: 'Você pode vincular sua conta para compartilhar dados de esportes com Strava.',
  explanation2:
    'Ao conectar-se ao Strava, você concorda em compartilhar informações com o Strava através do seu Orvalen Smartwatches, que pode incluir tempo das atividades, distância, ritmo médio, calorias, batimentos e outros dados de saúde.',
  explanation3:
    'Você pode desfazer essa permissão a qualquer momento desconectando o Strava do Orvalen Smartwatches.',
  button: 'Continuar',
  disconnectTitle: 'Você está conectado ao Strava',
  disconnectExplanation:
    'Suas atividades a partir desse momento serão enviadas para o Strava toda vez que você fizer a sincronização clicando no ícone localizado no canto superior direito ao lado do Bluetooth, na home do aplicativo.',
  disconnectExplanation2:
    'O Orvalen Smartwatches está compartilhando informações com o Strava que pode incluir tempo das atividades, distância, ritmo médio, calorias, batimentos e outros dados de saúde.',
  disconnectExplanation3:
    'Caso você queira parar de compartilhar essas informações, é necessário clicar no botão de "Desconectar" e o serviço da Strava será interrompido.',
  disconnectButton: 'Desconectar',
  disconnectSuccessMessage: 'Desconectado com sucesso',
  error: 'Erro ao conectar-se ao Strava',
  privacyPolicies: 'políticas de privacidade',
};

/**
 * `textExplanation1` points to an update button below it, so it only makes sense above that
 * button. These texts are also the base of `EpogpsMsgs`: a key that is added or reworded here
 * changes there as well, unless it is overridden.
 */
export const AgpsMsgs = {
  title: 'Atualizar A-GPS',
  textExplanation1:
    'Caso o relógio solicite a atualização do A-GPS quando for iniciar um exercício com mapa pelo relógio, toque no botão de atualização abaixo.',
  textExplanation2:
    'Caso não seja realizada essa atualização, o dispositivo não conseguirá exibir o mapa e nem uma distância precisa. ',
  textExplanation3: 'Esta atualização pode levar até 1 minuto.',
  textLastUpdate: 'Última atualização:',
  updatingTitle: 'Atualizando A-GPS...',
};

/**
 * The spread has to come first, or the A-GPS texts would replace the three given here.
 * `textExplanation2`, `textExplanation3` and `textLastUpdate` are taken over, so the warning about
 * the map and the minute of waiting hold for both updates.
 */
export const EpogpsMsgs = {
  ...AgpsMsgs,
  title: 'Atualizar sinal GPS',
  textExplanation1:
    'Com os arquivos chamados Extended Prediction Orbit (EPO) permitem que os dispositivos GPS prevejam onde os satélites estarão no céu, o que reduz o tempo de aquisição do GPS para 5 a 10 segundos.',
  updatingTitle: 'Atualizando sinal GPS...',
};

/**
 * Many of these are pieces of a sentence, split so that a part can look different or be pressed.
 * Their outer spaces are the only gap between them: `step2_Android`, `joinProgram` and
 * `step2_Android2` read as 'Procure por "Participar do programa beta" e toque em participar.'
 * `touchHere` and `touchHere1` differ only in the first letter, for the start and the middle of a
 * sentence.
 */
export const BetaTester = {
  title: 'Testador beta',
  explanation: 'Pensando em melhorar ainda mais a sua experiência, decidimos lançar o programa de ',
  explanation1: 'testador beta*',
  explanation2:
    'Como um testador beta, você tem acesso a todas as novidades e pode contribuir com sugestões de melhorias e reporte de dificuldades.',
  explanation3: 'Para se tornar um testador beta, veja o vídeo abaixo e siga os passos:',
  touchHere: 'Toque aqui',
  touchHere1: 'toque aqui',
  joinProgram: '"Participar do programa beta"',
  step1_Android: ' para acessar a página do Orvalen Smartwatches na Play Store.',
  step1_iOS: ' para baixar o aplicativo testflight no seu celular.',
  step2_Android: 'Procure por ',
  step2_Android2: ' e toque em participar.',
  step_Ios3: 'Após baixado o testflight ',
  step2_iOS2: ' para entrar no programa beta.',
  step3:
    'Agora é só nos dar feedbacks recorrentes sobre a sua experiência no aplicativo. Para isso, entre na central de ajuda e toque em ',
  step3_sendFeedbacks: '"Enviar feedbacks"',
  leaveProgram: 'Deseja sair do programa beta? ',
  leaveProgram2: ' e veja o vídeo tutorial',
  betaExplanation:
    'A versão beta do Orvalen Smartwatches pode possuir funções incompletas ou pode possuir erros. Caso entre no programa, reporte todos os erros encontrados para a gente.',
};
