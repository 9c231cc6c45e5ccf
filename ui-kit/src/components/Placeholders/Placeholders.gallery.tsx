/*
 * Shows the placeholders and the vector container with fixed sizes, and the animated text with a
 * button that feeds it. The first two examples are driven by props alone. The last one is driven
 * through a ref: each press calls addLine on the mounted component, so the gallery keeps no list
 * of lines itself.
 */
import { useRef } from 'react';
import { kitAssets } from '../../assets';
import { useTheme } from '../../base';
import { Example } from '../../gallery/Example';
import { BrevanoMainButton } from '../Buttons/BrevanoMainButton';
import { type AnimatedInfoShowHandle, BrevanoAnimatedInfoShow } from './BrevanoAnimatedInfoShow';
import { BrevanoSimpleCircleSkeleton } from './BrevanoSimpleCircleSkeleton';
import { BrevanoSimpleSkeleton } from './BrevanoSimpleSkeleton';
import { BrevanoSvgContainer } from './BrevanoSvgContainer';

export default function PlaceholdersGallery() {
  // Null until BrevanoAnimatedInfoShow is mounted, hence the optional call in onPress; a press
  // adds one line with the current time in Brazilian format.
  const infoShow = useRef<AnimatedInfoShowHandle>(null);
  const { palette } = useTheme();
  return (
    <>
      <Example name="BrevanoSimpleSkeleton, BrevanoSimpleCircleSkeleton">
        <BrevanoSimpleSkeleton width={200} height={30} />
        <BrevanoSimpleCircleSkeleton diameter={40} />
      </Example>
      <Example name="BrevanoSvgContainer">
        <BrevanoSvgContainer
          SvgComponent={kitAssets.general.HeartVector}
          width={32}
          height={32}
          color={palette.heartRate}
        />
      </Example>
      <Example name="BrevanoAnimatedInfoShow">
        <BrevanoAnimatedInfoShow ref={infoShow} defaultLines={['Lendo o relógio', 'Salvando os passos']} />
        <BrevanoMainButton
          label="Próxima linha"
          buttonSize="small"
          onPress={() => infoShow.current?.addLine(`Às ${new Date().toLocaleTimeString('pt-BR')}`)}
        />
      </Example>
    </>
  );
}
