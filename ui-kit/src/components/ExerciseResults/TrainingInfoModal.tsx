/*
 * Explains the training effect in a dialog: an introduction with a picture, then a paragraph for
 * each level. The texts are fixed and don't depend on the user's result; the caller decides when
 * the dialog is visible and handles its closing.
 */
import { kitAssets } from '../../assets';
import { BrevanoBaseModal } from '../BaseModal/BrevanoBaseModal';
import { Explanation } from './Explanation';
import type { InfoModalProps } from './ResultCard';

/**
 * Ordered from the lightest level to the hardest. Each entry is spread into Explanation, so its
 * fields must keep the names of those props, and the subtitle is also the React key and must stay
 * unique. The upper ends are written to one decimal: a value of 2 already belongs to the second
 * level.
 */
const LEVELS = [
  {
    subtitle: '1.0 a 1.9 - Recuperação',
    description:
      'Esse treinamento é bom para sua saúde, mas não melhora significativamente sua capacidade aeróbica. ',
  },
  {
    subtitle: '2.0 a 2.9 - Manutenção',
    description:
      'Esse treinamento mantém o nível de condicionamento aeróbico e consolida a capacidade aeróbica, o que cria uma base sólida para exercícios de maior intensidade.',
  },
  {
    subtitle: '3.0 a 3.9 - Melhoria',
    description:
      'Esse treinamento melhora o nível de condicionamento aeróbico e aumenta a resistência cardiorrespiratória. Você pode fazer esse treinamento de 2 a 4 vezes por semana, sem treinamento de recuperação adicional.',
  },
  {
    subtitle: '4.0 a 4.9 - Aprimoramento',
    description:
      'Esse treinamento melhora significativamente o nível de condicionamento aeróbico e aumenta a resistência cardiorrespiratória. Você pode fazer esse treinamento de 1 a 2 vezes por semana. A recuperação é após esse treinamento.',
  },
  {
    subtitle: '5.0 - Treinamento excessivo',
    description:
      'Você está treinando em excesso. Esse treinamento melhora muito o nível de condicionamento aeróbico após descanso e recuperação adequado.',
  },
];

/** What each level of the training effect means. */
export const TrainingInfoModal = ({ isVisible, onClose }: InfoModalProps) => (
  <BrevanoBaseModal isVisible={isVisible} closeCallback={onClose} title="Efeito de treinamento aeróbico">
    <Explanation
      icon={kitAssets.activities.aerobic}
      subtitle="Treinamento aeróbico"
      description="Os benefícios para o corpo de um exercício aeróbico completo:"
    />
    {LEVELS.map((level) => (
      <Explanation key={level.subtitle} {...level} />
    ))}
  </BrevanoBaseModal>
);
