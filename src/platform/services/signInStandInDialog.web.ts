const PERSON = 'bia.ramos@orvalen.example';

const STYLE = `
:scope { width: min(320px, 80vw); padding: 24px; border: 0; border-radius: 16px; color: #202124; background: #fff; font: 16px/1.5 Roboto-Regular, sans-serif; text-align: center }
:scope::backdrop { background: #0008 }
form { display: grid; gap: 12px }
h1, p { margin: 0 }
h1 { font: 20px/1.5 Roboto-Bold, sans-serif }
p { color: #5f6368; font-size: 14px }
input, button { padding: 12px; border: 1px solid #dadce0; border-radius: 8px; color: inherit; background: none; font: inherit }
button { cursor: pointer }
button:first-of-type { border-color: #1a73e8; color: #fff; background: #1a73e8 }`;

/** The value of the button that was pressed, and what stood in the field by then. */
const answerTo = (form: string) =>
  new Promise<{ pressed: string; typed: string }>((resolve) => {
    const dialog = document.createElement('dialog');
    dialog.innerHTML = `<style>@scope { ${STYLE} }</style><form method="dialog">${form}</form>`;
    dialog.ariaLabel = dialog.querySelector('h1')?.textContent ?? null;
    dialog.onclose = () => {
      dialog.remove();
      resolve({
        pressed: dialog.returnValue || 'cancelled',
        typed: dialog.querySelector('input')?.value ?? '',
      });
    };
    document.body.append(dialog);
    dialog.showModal();
  });

/** The e-mail address of whoever signs in, or how the attempt ends without anybody. */
export async function askWho(provider: string) {
  const { pressed, typed } = await answerTo(`
    <h1>Entrar com ${provider}</h1>
    <p>Esta é uma simulação: digite qualquer e-mail.</p>
    <input type="email" required aria-label="E-mail" value="${PERSON}">
    <button value="chosen">Entrar</button>
    <button value="cancelled" formnovalidate>Cancelar</button>
    <button value="failed" formnovalidate>Simular uma falha</button>`);
  return pressed === 'chosen' ? typed : pressed;
}

/** "allowed", "refused", or "cancelled" of whoever turns back without an answer. */
export async function askConsent() {
  const { pressed } = await answerTo(`
    <h1>Conectar ao Strava</h1>
    <p>Esta é uma simulação: o aplicativo pede para enviar suas atividades.</p>
    <button value="allowed">Autorizar</button>
    <button value="refused">Recusar</button>
    <button value="cancelled">Voltar sem responder</button>`);
  return pressed;
}
