/*
 * Holds the contents of the three help accordions: plain paragraphs, numbered steps and
 * screenshots, without state or actions. Each section wraps itself in the same padded view, and
 * the pictures go through one local component that scales and centres them. Everything here is
 * fixed text, so a change in a system's dialogs has to be followed by hand.
 */
import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { pixelToDP } from 'ui-kit/base';
import { notificationsHelp } from '@/assetsV2/notifications/help';
import { NumberedStep } from '@/components/pairing/NumberedStep';
import { GreyText2 } from '@/components/screen/texts';

/**
 * The paragraphs follow the order in which the dialogs appear, and the screenshot belongs to the
 * first of them.
 */
export const HelpAndroid = () => (
  <View style={styles.section}>
    <GreyText2>
      Ao conectar o relógio, um popup irá pedir acesso às notificações. Responda "sim" e siga os passos.
    </GreyText2>
    <Screenshot source={notificationsHelp.android1} width={227} height={128} />
    <GreyText2 mt={24}>
      Depois, encontre "Orvalen Smartwatches" na lista de aplicativos e permita o acesso dele às notificações.
    </GreyText2>
    <GreyText2 mt={24}>Por fim, toque em permitir no popup que abrir e volte para o aplicativo.</GreyText2>
  </View>
);

/**
 * Two lists in one section: the first gets notifications going again, the second keeps them from
 * stopping, and so starts again at 1. The numbers are written by hand, so adding a step means
 * renumbering those after it. Syncing has to stay ahead of uninstalling in step 1, or the advice
 * would cost the user the data it means to save.
 */
export const HelpXiaomi = () => (
  <View style={styles.section}>
    <GreyText2>
      Se você tem um celular Xiaomi e está com problemas para receber notificações, siga os passos abaixo:
    </GreyText2>
    <NumberedStep number={1}>
      Desinstale o aplicativo. Antes, sincronize o relógio pelo botão no canto superior direito, ao lado do
      ícone de Bluetooth, para não perder nenhum dado do relógio.
    </NumberedStep>
    <NumberedStep number={2}>Reinicie o celular.</NumberedStep>
    <NumberedStep number={3}>Instale o aplicativo novamente.</NumberedStep>
    <NumberedStep number={4}>Conecte o relógio e conceda as permissões de notificação.</NumberedStep>
    <NumberedStep number={5}>
      Abra a aba "Dispositivo", depois "Notificações", e ative as notificações que deseja receber.
    </NumberedStep>
    <GreyText2 mt={24}>
      Verifique se as notificações dos aplicativos escolhidos estão chegando: o relógio só recebe o que o
      celular recebe.
    </GreyText2>
    <GreyText2 mt={24}>Para que as notificações não parem novamente, faça estas configurações:</GreyText2>
    <NumberedStep number={1}>
      Nas configurações do celular, abra as permissões do Orvalen Smartwatches e ative "Início automático".
    </NumberedStep>
    <NumberedStep number={2}>
      Na economia de bateria do Orvalen Smartwatches, escolha "Nenhuma restrição".
    </NumberedStep>
    <NumberedStep number={3}>
      Na tela de aplicativos recentes, bloqueie o Orvalen Smartwatches, para que ele continue em segundo plano
      e mantenha o relógio conectado.
    </NumberedStep>
  </View>
);

/**
 * The words "Na tela anterior" hold only while this help is opened from the screen with the
 * notification switches, as `Notifications` does. Step 2 comes after several paragraphs but
 * continues the same count.
 */
export const HelpIOS = () => (
  <View style={styles.section}>
    <NumberedStep number={1}>
      Inicie a conexão do relógio com o aplicativo. Em seguida, dois popups irão abrir: um para emparelhar com
      o celular e outro para permitir as notificações.
    </NumberedStep>
    <Screenshot source={notificationsHelp.ios1} width={270} height={148} />
    <Screenshot source={notificationsHelp.ios2} width={270} height={169} />
    <GreyText2 mt={24}>
      Com isso, o aplicativo consegue ler as notificações. Na tela anterior, escolha de quais aplicativos você
      deseja recebê-las no relógio.
    </GreyText2>
    <GreyText2 mt={24}>
      Cada aplicativo também precisa de permissão para notificar no celular. Se as notificações de algum deles
      não chegarem, siga o próximo passo.
    </GreyText2>
    <NumberedStep number={2}>
      Nas configurações do celular, abra as notificações desse aplicativo e, em "Alertas", marque as três
      opções: "Tela bloqueada", "Central de notificações" e "Banners". Muitas vezes, "Central de notificações"
      já é suficiente.
    </NumberedStep>
  </View>
);

/**
 * Width and height are design pixels; the component converts them itself, so callers pass plain
 * numbers such as 270 and 148.
 */
type ScreenshotProps = { source: ImageSourcePropType; width: number; height: number };

/**
 * With `contain` the whole picture is fitted into the box. A box of another ratio leaves empty
 * bands, but doesn't crop or distort the picture.
 */
const Screenshot = ({ source, width, height }: ScreenshotProps) => (
  <Image
    source={source}
    resizeMode="contain"
    style={[styles.screenshot, { width: pixelToDP(width), height: pixelToDP(height) }]}
  />
);

/**
 * The components above may use this constant because they read it only when they render, after the
 * module has loaded.
 */
const styles = StyleSheet.create({
  section: { padding: pixelToDP(16), paddingTop: 0 },
  screenshot: { alignSelf: 'center', marginTop: pixelToDP(24) },
});
