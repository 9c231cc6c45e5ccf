import type { ReactNode } from 'react';
import { Text, useTheme } from '../../base';
import { BrevanoSimpleSkeleton } from '../../components/Placeholders/BrevanoSimpleSkeleton';
import { CardDivider, CardFrame, type CardFrameProps } from './CardFrame';

type SentenceCardProps = Pick<CardFrameProps, 'roundFor' | 'testID'> & {
  sentence?: ReactNode;
  loading?: boolean;
  /** Too little is known to show anything. */
  lacksData: boolean;
  /** What the veil then says. */
  lack?: string;
  children: ReactNode;
};

/** A sentence over the figures that it is about. */
export function SentenceCard({
  sentence,
  loading,
  lacksData,
  lack = 'Não há dados suficientes para comparação',
  children,
  ...frame
}: SentenceCardProps) {
  const { typography } = useTheme();
  return (
    <CardFrame {...frame} veil={!loading && lacksData && lack}>
      {loading ? (
        <>
          <BrevanoSimpleSkeleton width={300} height={20} />
          <BrevanoSimpleSkeleton width={180} height={20} />
        </>
      ) : (
        <Text style={typography.text2}>{sentence}</Text>
      )}
      <CardDivider />
      {children}
    </CardFrame>
  );
}
