import { toastCustomSuccess } from 'ui-kit';

/** Answers, once the toast has gone, whether the user pressed its "Desfazer". */
export const offerUndo = (title: string) =>
  new Promise<boolean>((resolve) => {
    toastCustomSuccess({
      title,
      buttonText: 'Desfazer',
      visibilityTime: 3000,
      onPressButton: () => resolve(true),
      onHide: () => resolve(false),
    });
  });
