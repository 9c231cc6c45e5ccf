/*
 * Offers the models of watchesList as cards, narrowed down by a search field, and hands the
 * pressed one to useChooseModel, which notes it and opens the scanner or the search. The text
 * typed is the only state kept here; the visible cards are worked out from it on each render.
 */
import { useState } from 'react';
import { ButtonCard, SearchInput, StyledScrollView } from '@/components';
import { Container } from '@/components/screen/Container';
import { GreyText2 } from '@/components/screen/texts';
import { GoHomeButton } from '../shared/GoHomeButton';
import { PairingScreen } from '../shared/PairingScreen';
import { useAutomaticSyncBlock } from '../shared/useAutomaticSyncBlock';
import { useChooseModel } from './useChooseModel';
import { watchesList } from './watchesList';

/** Where pairing begins: which model is it? */
export function SelectDevice() {
  const [search, setSearch] = useState('');
  const choose = useChooseModel();
  // SearchingDevices calls this as well, because either screen can be the first of a pairing.
  useAutomaticSyncBlock();

  // Matches any part of the name and ignores case: "gPs" keeps "Kova GPS". The order of the list
  // is kept.
  const watches = watchesList.filter(({ name }) =>
    name.toLocaleLowerCase().includes(search.toLocaleLowerCase()),
  );

  return (
    <PairingScreen title="Selecionar dispositivo">
      <StyledScrollView paddingBottom={16} keyboardShouldPersistTaps="handled">
        <GreyText2 mt={8} mb={24}>
          Selecione o seu dispositivo abaixo para iniciar a conexão com o aplicativo.
        </GreyText2>
        <SearchInput placeholder="Pesquisar dispositivo" value={search} setValue={setSearch} />
        <Container>
          {watches.map((watch) => (
            <ButtonCard
              key={watch.model}
              label={watch.name}
              iconSource={watch.imageFront}
              imageSize="extrabig"
              fontSize="big"
              color="primaryColor"
              spacingHorizontal="normal"
              onPress={() => choose(watch)}
            />
          ))}
        </Container>
      </StyledScrollView>
      <GoHomeButton />
    </PairingScreen>
  );
}
