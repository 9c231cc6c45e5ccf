/*
 * Shows what has changed in the legal texts, with links to read them, and leaves two answers:
 * agree or sign out. Each has its own request without an `onAnswer`, so this screen doesn't
 * navigate when one succeeds. The loader covers both.
 */
import { useNavigation } from '@react-navigation/native';
import { Loader, useRequest } from '@/components';
import { useAuthContext, useUserContext } from '@/container';
import { AgreementPage } from '../LegalText/AgreementPage';
import { LegalTextLinks } from '../LegalText/LegalTextLinks';

/** Keeps a signed-in user from the app until he agrees to the newest legal texts. */
export function TermsUpdate() {
  const navigation = useNavigation();
  const { signOut } = useAuthContext().actions;
  const { data, actions } = useUserContext();
  const agreeing = useRequest(actions.updateLatestVersion);
  // The order counts: `logout` runs only after `signOut` has succeeded, so a failed sign-out
  // leaves the user's data as it was.
  const leaving = useRequest(async () => {
    await signOut();
    await actions.logout();
  });

  return (
    <>
      <AgreementPage
        header={{ title: 'Atualização de Termos' }}
        title="Os termos e politicas do aplicativo foram atualizados."
        text={data.latestLegalData.description}
        agree={{ label: 'Concordo', onPress: () => agreeing.send() }}
        refuse={{ label: 'Não concordo, sair do aplicativo', onPress: () => leaving.send() }}
      >
        <LegalTextLinks onOpen={(legalText) => navigation.navigate('LegalText', legalText)} />
      </AgreementPage>
      <Loader isVisible={agreeing.isBusy || leaving.isBusy} />
    </>
  );
}
