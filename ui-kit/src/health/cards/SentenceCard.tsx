import type { ReactNode } from 'react';
import { Text, useTheme } from '../../base';
import { BrevanoSimpleSkeleton } from '../../components/Placeholders/BrevanoSimpleSkeleton';
import { CardDivider, CardFrame, type CardFrameProps } from './CardFrame';

type SentenceCardProps = Pick<CardFrameProps, 'roundFor' | 'testID'> & {
  sentence?: string;
  loading?: boolean;
  /** Too little is known to compare anything. */
  lacksData: boolean;
  children: ReactNode;
};

/** A sentence over the figures that it compares. */
export function SentenceCard({ sentence, loading, lacksData, children, ...frame }: SentenceCardProps) {
  const { typography } = useTheme();
  return (
    <CardFrame {...frame} veil={!loading && lacksData && 'Não há dados suficientes para comparação'}>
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
