/*
 * Hands the group of highlight cards and its Portuguese explanation to the shared CardEditor,
 * which renders the screen.
 */
import { CardEditor } from '../shared/CardEditor';
import { HIGHLIGHT_CARDS } from '../shared/cardGroups';

export const HighlightsSorter = () => (
  <CardEditor
    group={HIGHLIGHT_CARDS}
    explanation="Ative, desative e modifique a ordem dos destaques da tela de início do aplicativo. Você precisa ter pelo menos 1 destaque ativado."
  />
);
