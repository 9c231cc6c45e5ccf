/*
 * Shows the toasts in the gallery in two ways. The first examples draw the components in place,
 * without store or timer. The openable ones go through `showToast`, so they appear wherever
 * `BrevanoToast` is mounted, and use `onHide` to close their example when the toast ends.
 */
import { useEffect } from 'react';
import { Example, OpenableExample } from '../../gallery/Example';
import { ErrorToast } from './ErrorToast';
import { InfoToast } from './InfoToast';
import { SuccessToast } from './SuccessToast';
import { toastCustomError, toastCustomInfo, toastCustomSuccess } from './toastCustom';

const LONG_ERROR = 'Verifique sua conexão com a internet e tente novamente em alguns minutos.';

/**
 * Turns the opening of an example into one call of `show` and draws nothing itself. `show` is a
 * new function at every render of its parent; as a dependency of the effect it would bring up
 * another toast each time.
 */
function AsOpened({ isVisible, show }: { isVisible: boolean; show: () => void }) {
  // biome-ignore lint/correctness/useExhaustiveDependencies: one toast an opening
  useEffect(() => {
    if (isVisible) show();
  }, [isVisible]);
  return null;
}

export default function ToastGallery() {
  return (
    <>
      <Example name="Success: plain, with a button, long">
        <SuccessToast title="Salvo com sucesso!" />
        <SuccessToast title="Salvando..." buttonText="Desfazer" />
        <SuccessToast title="O alarme das 07:30 foi excluído do seu relógio" buttonText="Desfazer" />
      </Example>
      <Example name="Information">
        <InfoToast title="Sincronizando com o relógio" />
      </Example>
      <Example name="Error: short, long">
        <ErrorToast title="Não foi possível salvar" />
        <ErrorToast title={LONG_ERROR} />
      </Example>
      <OpenableExample name="Undo, then saved">
        {(isVisible, close) => (
          <AsOpened
            isVisible={isVisible}
            show={() =>
              toastCustomSuccess({
                title: 'Salvando...',
                buttonText: 'Desfazer',
                // Runs after the button as well as after the default 5000 ms. The store has
                // already let go of the old toast by then, so the one shown here isn't wiped away
                // by the end of the first.
                onHide: () => {
                  close();
                  toastCustomSuccess({ title: 'Salvo com sucesso!' });
                },
              })
            }
          />
        )}
      </OpenableExample>
      <OpenableExample name="Error">
        {(isVisible, close) => (
          <AsOpened
            isVisible={isVisible}
            show={() => toastCustomError({ title: 'Não foi possível salvar', onHide: close })}
          />
        )}
      </OpenableExample>
      <OpenableExample name="Information at the top">
        {(isVisible, close) => (
          <AsOpened
            isVisible={isVisible}
            show={() => toastCustomInfo({ title: 'Relógio conectado', position: 'top', onHide: close })}
          />
        )}
      </OpenableExample>
    </>
  );
}
