/*
 * Serves the legal texts of the app and the number of their present version. The texts are fixed
 * HTML, and each becomes a GET route of its own through `textRoutes`, which `legalRoutes` then
 * joins with the route for the version. That number comes from the simulator's shared state, so it
 * can change while the texts stay the same.
 */
import { CONSENT, PRIVACY, TERMS } from '@/core/constants/account';
import type { PublicContext, Routes } from '../routes';
import { state } from '../state';

/**
 * The keys are the app's own constants, and their values become the paths of the routes, so the
 * app and the simulator can't drift apart on a name. The values are HTML: a ">" meant as text is
 * written as &gt;, as in the menu paths in bold.
 */
const TEXTS = {
  [TERMS]: `<h2>Termos de Uso</h2>
<p>Estes termos valem para o aplicativo Orvalen Smartwatches e para os relógios Orvalen que se conectam a ele. Ao criar uma conta, você declara que leu e aceita o que está escrito aqui.</p>
<h3>1. Sua conta</h3>
<p>Você precisa ter 16 anos ou mais e informar um e-mail que seja seu. Guarde sua senha: tudo o que for feito com ela é considerado feito por você. Se desconfiar de um acesso estranho, troque a senha em <b>Perfil &gt; Alterar senha</b>.</p>
<h3>2. O que o aplicativo oferece</h3>
<ul>
<li>conexão com o relógio, ajuste de suas funções e atualização de seu sistema;</li>
<li>histórico de passos, sono, batimentos, oxigenação, estresse e exercícios;</li>
<li>galeria de mostradores, planos de corrida e aulas em vídeo.</li>
</ul>
<h3>3. O que o aplicativo não é</h3>
<p>As medições servem para o seu bem-estar. Elas não são diagnóstico e não substituem a consulta a um profissional de saúde.</p>
<h3>4. Uso correto</h3>
<p>Não é permitido usar o aplicativo para prejudicar outras pessoas, copiar seu conteúdo para venda ou tentar acessar contas alheias.</p>
<h3>5. Encerramento</h3>
<p>Você pode excluir sua conta quando quiser, em <b>Perfil &gt; Excluir conta</b>. Os dados são apagados e não podem ser recuperados.</p>`,

  [CONSENT]: `<h2>Termos de Consentimento</h2>
<p>Alguns dados que o relógio mede são dados sensíveis de saúde, protegidos pela Lei Geral de Proteção de Dados (Lei nº 13.709/2018). Precisamos do seu consentimento para guardá-los.</p>
<h3>Com o que você concorda</h3>
<ul>
<li>que seus batimentos, oxigenação, sono, estresse, ciclo menstrual e exercícios sejam guardados em sua conta;</li>
<li>que a localização do celular seja usada para traçar o percurso dos exercícios e mostrar a previsão do tempo no relógio;</li>
<li>que seu peso, altura, idade e gênero biológico sejam usados para calcular calorias e distância.</li>
</ul>
<h3>Como voltar atrás</h3>
<p>Você pode desligar cada medição nas configurações do relógio e negar o acesso à localização nas configurações do celular. Para retirar todo o consentimento, exclua sua conta.</p>`,

  [PRIVACY]: `<h2>Políticas de Privacidade</h2>
<p>Aqui contamos quais dados guardamos, para quê e por quanto tempo.</p>
<h3>Dados que você informa</h3>
<p>Nome, e-mail, foto, data de nascimento, gênero, peso e altura. Só o nome e o e-mail são obrigatórios.</p>
<h3>Dados que o relógio mede</h3>
<p>Passos, distância, calorias, batimentos, oxigenação, estresse, sono e exercícios, com seus horários.</p>
<h3>Com quem compartilhamos</h3>
<p>Com ninguém, a não ser que você peça: ao conectar sua conta do Strava, por exemplo, seus exercícios passam a ser publicados lá.</p>
<h3>Por quanto tempo</h3>
<p>Enquanto sua conta existir. Depois da exclusão, os dados são apagados em até 30 dias.</p>
<h3>Seus direitos</h3>
<p>Você pode pedir uma cópia, a correção ou a exclusão dos seus dados pelo e-mail <a href="mailto:privacidade@orvalen.example">privacidade@orvalen.example</a>.</p>`,
};

/**
 * Makes one route for each entry of TEXTS: a kind of "x" would answer at "GET /x" with its HTML as
 * the whole body, not wrapped in an object. A further text needs nothing but a new entry above.
 */
const textRoutes: Routes<PublicContext> = Object.fromEntries(
  Object.entries(TEXTS).map(([kind, body]) => [`GET /${kind}`, () => ({ status: 200, body })]),
);

/**
 * The version is read inside the handler, at each request, so a change of `state.legalVersion`
 * shows in the next answer. It is sent as a text, not as a number.
 */
export const legalRoutes: Routes<PublicContext> = {
  ...textRoutes,
  'GET /legal_infos': () => ({
    status: 200,
    body: {
      version: String(state.legalVersion),
      description:
        'Explicamos melhor como usamos a localização durante os exercícios e por quanto tempo guardamos os seus dados.',
    },
  }),
};
