/*
 * Hands the group of configuration cards and its Portuguese explanation to the shared CardEditor,
 * which renders the screen.
 */
import { CardEditor } from '../shared/CardEditor';
import { CONFIGURATION_CARDS } from '../shared/cardGroups';

export const ConfigurationsSorter = () => (
  <CardEditor
    group={CONFIGURATION_CARDS}
    explanation="Ative, desative e modifique a ordem das configurações da tela de início do aplicativo. Você precisa ter pelo menos 1 configuração ativada."
  />
);
