import { createContext, type ReactNode, useContext, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { pixelToDP, Text, type Theme, Touchable, useStyles } from '../base';

/** One state of a component, under its name. */
export function Example({ name, children }: { name: string; children: ReactNode }) {
  const styles = useStyles(exampleStyles);
  return (
    <View style={styles.example}>
      <Text style={styles.name}>{name}</Text>
      {children}
    </View>
  );
}

/** The name of the example that is open from the start. */
export const OpenedExample = createContext<string | undefined>(undefined);

type OpenableExampleProps = {
  name: string;
  children: (isVisible: boolean, close: () => void) => ReactNode;
};

/** A dialog or something else that lies over the page: it opens at the press of its name. */
export function OpenableExample({ name, children }: OpenableExampleProps) {
  const styles = useStyles(exampleStyles);
  const [isVisible, setIsVisible] = useState(useContext(OpenedExample) === name);
  return (
    <>
      <Touchable testID="gallery-openable" onPress={() => setIsVisible(true)}>
        <Text style={styles.link}>{name}</Text>
      </Touchable>
      {children(isVisible, () => setIsVisible(false))}
    </>
  );
}

const exampleStyles = ({ palette, typography }: Theme) =>
  StyleSheet.create({
    example: { gap: pixelToDP(8) },
    name: { ...typography.label1, color: palette.greyTextLabel },
    link: { ...typography.text1, color: palette.primaryColor },
  });
