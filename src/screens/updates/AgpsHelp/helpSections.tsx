/*
 * Holds the answers shown inside the accordions of the GPS help. Each one is a set of fixed texts
 * wrapped in Answer, which gives them all the same spacing, and only the one about updating leads
 * on to another screen.
 */
import { useNavigation } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { pixelToDP } from 'ui-kit/base';
import { help } from '@/assetsV2/help';
import { GreyText2, LinkText2 } from '@/components/screen/texts';

/**
 * Rendered without props inside an accordion, so it takes the navigation from context. The link
 * names DeviceStack first and its screen second, because the update screen belongs to that nested
 * stack.
 */
export function UpdateAgps() {
  const navigation = useNavigation();
  return (
    <Answer>
      <GreyText2>
        O A-GPS é o GPS assistido: com dados recebidos pela internet, o relógio encontra os satélites mais
        rápido. Esses dados são atualizados automaticamente assim que o relógio é conectado pela primeira vez.
      </GreyText2>
      <GreyText2>
        Quando o relógio pedir uma nova atualização, sincronize-o na tela inicial do aplicativo ou atualize
        manualmente pelo link abaixo.
      </GreyText2>
      <Image source={help.AGPSlinha1} resizeMode="contain" style={styles.picture} />
      <LinkText2
        onPress={() => navigation.navigate('DeviceStack', { screen: 'AgpsUpdate' })}
        style={styles.link}
      >
        Atualizar A-GPS
      </LinkText2>
    </Answer>
  );
}

export const WorkAgps = () => (
  <Answer>
    <GreyText2>
      Com o GPS integrado, você pode iniciar um exercício no relógio sem levar o celular. Os exercícios com o
      símbolo de GPS registram o percurso e a distância com a precisão do GPS.
    </GreyText2>
  </Answer>
);

/**
 * The 16 exercises and the limit of 8 are plain text, not read from the watch, so they have to be
 * edited by hand if those numbers change.
 */
export const ExerciseAgps = () => (
  <Answer>
    <GreyText2>
      O relógio oferece 16 exercícios e mantém até 8 deles por vez. Escolha quais em "Exercícios no relógio",
      na aba "Dispositivo", ou pela engrenagem da aba de exercícios.
    </GreyText2>
    <GreyText2>
      Para iniciar, deslize a tela do relógio da direita para a esquerda, abra a lista de esportes, escolha o
      exercício e espere até o GPS encontrar a sua posição. Em lugares fechados isso é mais difícil.
    </GreyText2>
  </Answer>
);

/**
 * Names one model and its battery life whichever watch is paired.
 */
export const BatteryAgps = () => (
  <Answer>
    <GreyText2>O Kova GPS funciona por até 10 dias de uso contínuo.</GreyText2>
    <GreyText2>
      A bateria dura menos com exercícios que usam o GPS, com todas as funções ativadas e com exercícios
      frequentes.
    </GreyText2>
  </Answer>
);

/**
 * Declared below its users, which works because they refer to it only when they render, after the
 * whole module has been evaluated.
 */
const Answer = ({ children }: { children: ReactNode }) => <View style={styles.answer}>{children}</View>;

/**
 * The answer has no padding at the top, so it sits close under its accordion title. The link
 * aligns itself to the start because a column would otherwise stretch it across the full width.
 */
const styles = StyleSheet.create({
  answer: { gap: pixelToDP(16), padding: pixelToDP(16), paddingTop: 0 },
  picture: { width: pixelToDP(180), height: pixelToDP(245), alignSelf: 'center' },
  link: { alignSelf: 'flex-start' },
});
