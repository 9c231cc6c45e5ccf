/*
 * Shows the list cards side by side in their main variants, so that their looks and edge cases can
 * be compared. Most examples are fixed: long labels, missing values, dimmed parts and different
 * icon kinds. Two pieces of local state make the first toggle and the group of radio cards respond
 * to a press. The cards hold no selection of their own, so the state has to live here and come
 * back to them as props.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { kitAssets } from '../../assets';
import { pixelToDP, Text, useTheme } from '../../base';
import { Example } from '../../gallery/Example';
import { BrevanoButtonCard } from './BrevanoButtonCard';
import { BrevanoCardInfoButton } from './BrevanoCardInfoButton';
import { BrevanoCardWithButton } from './BrevanoCardWithButton';
import { BrevanoCardWithRadioBtn } from './BrevanoCardWithRadioBtn';
import { BrevanoCardWithToggle } from './BrevanoCardWithToggle';
import { BrevanoSimpleCard } from './BrevanoSimpleCard';
import { BrevanoSingleLineCardWithButton } from './BrevanoSingleLineCardWithButton';

/**
 * The three names ending in Vector are components and go to IconSvg; the other four are image
 * sources and go to iconSource. The two props are not interchangeable.
 */
const { HeartVector, HelpVector, MoonVector, iconGoalSteps, iconGoalCalories, running, wifiOff } =
  kitAssets.general;

/**
 * The value cards here have no onPress, so their buttons are disabled and show only the look. The
 * one without a value reads "Definir", and the number 8000 is shown as it is, without a thousands
 * separator.
 */
export default function ListCardsGallery() {
  // Needed only where an example passes real styles, such as the bar in the bottom row, or the
  // link's text colour, which takes a colour itself. The other colour props take palette keys as
  // strings.
  const { typography, palette } = useTheme();
  // Used by the first toggle alone. The other toggles have fixed values: those with an empty
  // handler stay enabled but their isOn never changes, and the one without a handler is blocked.
  const [isOn, setIsOn] = useState(true);
  // Holds the chosen label itself, which is compared with each choice. The starting text must
  // therefore match one of the three exactly, or none starts selected. Pressing "15 minutos"
  // stores that text, so the first card becomes selected and the second is cleared in the same
  // render. The labels are also the keys, so they must differ. Inside this component the setter
  // hides the global timer function of the same name.
  const [interval, setInterval] = useState('30 minutos');
  // The last radio card is outside the mapped group: it is selected and disabled whatever the
  // interval is, to show both looks at once.
  return (
    <>
      <Example name="BrevanoSimpleCard: image, drawing, no icon, bottom row">
        <BrevanoSimpleCard
          iconSource={wifiOff}
          label="E-mail"
          componentRight={
            <Text numberOfLines={1} style={[typography.text2, { maxWidth: pixelToDP(216) }]}>
              maria.aparecida.dos.santos@exemplo.com.br
            </Text>
          }
        />
        <BrevanoSimpleCard IconSvg={MoonVector} iconColor="sleep1" imageSize="small" label="Sono" />
        <BrevanoSimpleCard label="Sem ícone" fontSize="small" color="primaryColor" />
        <BrevanoSimpleCard
          iconSource={running}
          imageSize="small"
          label="Registre seu esforço"
          fontSize="small"
          componentBottom={
            <View
              style={{
                height: pixelToDP(8),
                borderRadius: pixelToDP(4),
                backgroundColor: palette.primaryColor,
              }}
            />
          }
        />
      </Example>
      <Example name="BrevanoCardWithButton: value, none, long texts, dark, coloured">
        <BrevanoCardWithButton iconSource={iconGoalSteps} label="Passos" value={8000} imageSize="normal" />
        <BrevanoCardWithButton iconSource={iconGoalCalories} label="Calorias" imageSize="normal" />
        <BrevanoCardWithButton
          IconSvg={HeartVector}
          imageSize="normal"
          spacingHorizontal="normal"
          label="Frequência cardíaca máxima durante o exercício"
          value="Segunda-feira a sexta-feira"
        />
        <BrevanoCardWithButton iconSource={iconGoalSteps} label="Passos" darkenCard />
        <BrevanoCardWithButton
          iconSource={iconGoalSteps}
          label="Passos"
          value="5 km"
          buttonBackgroundColor="primaryColor"
          buttonColor="fontIconBackgroundColor"
        />
      </Example>
      <Example name="BrevanoCardWithToggle: works, off, dark switch, dark card">
        <BrevanoCardWithToggle
          IconSvg={HeartVector}
          imageSize="normal"
          label="Monitorar frequência cardíaca automaticamente"
          isOn={isOn}
          onPress={() => setIsOn(!isOn)}
        />
        <BrevanoCardWithToggle
          iconSource={iconGoalSteps}
          imageSize="normal"
          label="Desligado"
          onPress={() => {}}
        />
        <BrevanoCardWithToggle
          iconSource={iconGoalSteps}
          imageSize="normal"
          label="Sempre"
          isOn
          darkenToggle
        />
        <BrevanoCardWithToggle
          iconSource={iconGoalSteps}
          imageSize="normal"
          label="Escuro"
          isOn
          darkenCard
          onPress={() => {}}
        />
      </Example>
      <Example name="BrevanoButtonCard: drawing, dot, small arrow, very large icon">
        <BrevanoButtonCard
          IconSvg={HelpVector}
          iconColor="primaryColor"
          imageSize="small"
          label="Não consigo conectar o relógio ao celular"
        />
        <BrevanoButtonCard
          iconSource={iconGoalSteps}
          imageSize="normal"
          spacingHorizontal="normal"
          label="Atualização"
          redDot
        />
        <BrevanoButtonCard iconSource={iconGoalSteps} imageSize="normal" label="Ajustes" arrowSize="medium" />
        <BrevanoButtonCard
          iconSource={iconGoalCalories}
          imageSize="extrabig"
          spacingHorizontal="normal"
          label="Kova Tarn"
          fontSize="big"
          color="primaryColor"
        />
      </Example>
      <Example name="BrevanoCardWithRadioBtn: three to choose from, one taken">
        {['15 minutos', '30 minutos', 'Manter a configuração do celular'].map((choice) => (
          <BrevanoCardWithRadioBtn
            key={choice}
            label={choice}
            selected={choice === interval}
            onPress={() => setInterval(choice)}
          />
        ))}
        <BrevanoCardWithRadioBtn label="Batimentos" selected disabled />
      </Example>
      <Example name="BrevanoCardInfoButton">
        <BrevanoCardInfoButton
          title="Correr 5 km"
          durationWeek="3 semanas"
          durationDaysWeek="3 dias por semana"
          totalStarActive={2}
          description="Para quem já caminha e quer correr os primeiros cinco quilômetros sem parar."
        />
      </Example>
      <Example name="BrevanoSingleLineCardWithButton: plain, icon and long text">
        <BrevanoSingleLineCardWithButton email="ana@exemplo.com.br" />
        <BrevanoSingleLineCardWithButton
          iconSource={wifiOff}
          email="maria.aparecida.dos.santos@exemplo.com.br"
          buttonTextColor={palette.primaryColor}
        />
      </Example>
    </>
  );
}
