/*
 * Supplies the screens that the navigation tests open, and the log in which their events end up.
 * The general-purpose page shows its own id, its remaining props and a tap counter, so that a test
 * can tell from the outside which instance it sees and whether that instance was kept. The others
 * fill single roles, such as a menu, an overlay, a part of the top bar or a screen that fails.
 * Layouts refer to them by their keys in the screens record.
 */
import { type ComponentType, useEffect, useState } from 'react';
import { Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';
import { navigation } from '@/platform/navigation';
import type { Options, Props } from '@/platform/navigation/types';

/**
 * The harness exposes this very array, so it has to be emptied in place. A new array would leave
 * the tests reading the old one.
 */
export const lines: string[] = [];
export const log = (line: string) => void lines.push(line);

/**
 * Props arrive untyped. Anything but a string becomes empty, which makes the heading of Page fall
 * back to the id.
 */
const text = (value: unknown) => (typeof value === 'string' ? value : '');

/** Renders its props, and counts taps to show that its state survives. */
function Page({ componentId, label, greet, ...props }: Props) {
  const [taps, setTaps] = useState(0);
  const id = text(componentId);
  // Depends on the id alone, so a tap renders again without subscribing again. The cleanup stops
  // an unmounted page from logging.
  useEffect(() => {
    const subscription = navigation.bind(id, {
      didAppear: () => log(`${id} appears`),
      didDisappear: () => log(`${id} disappears`),
      buttonPressed: ({ buttonId }) => log(`${id} button ${buttonId}`),
    });
    return () => subscription.remove();
  }, [id]);
  // Each level adds a plus: "home" opens "home+", which opens "home++". The ids on the way down
  // thus stay distinct.
  const next = `${id}+`;
  return (
    <ScrollView testID={id} contentContainerStyle={styles.page}>
      <Text style={styles.heading}>{text(label) || id}</Text>
      {typeof greet === 'function' && <Text style={styles.text}>{greet()}</Text>}
      <Text style={styles.text}>{JSON.stringify(props)}</Text>
      <Button label={`Taps: ${taps}`} onPress={() => setTaps(taps + 1)} />
      <Button
        label="Open"
        onPress={() => {
          const component = {
            name: 'page',
            id: next,
            options: { topBar: { title: { text: next } } },
          };
          // The push is rejected if the id is already in use, for example after a second quick
          // press. Catching it turns the refusal into a log line instead of an unhandled
          // rejection.
          navigation.push(id, { component }).catch(() => log(`refused ${next}`));
        }}
      />
      {Array.from({ length: 12 }, (_, row) => `Row ${row + 1}`).map(row => (
        <View key={row} style={styles.card}>
          <Text style={styles.text}>{row}</Text>
        </View>
      ))}
    </ScrollView>
  );
}

function Button({ label, onPress }: { label: string; onPress: () => void }) {
  return (
    <Pressable accessibilityRole="button" onPress={onPress} style={styles.button}>
      <Text style={styles.buttonText}>{label}</Text>
    </Pressable>
  );
}

const Menu = () => (
  <View style={styles.menu}>
    {['ACCOUNT', 'FAVOURITES', 'PREFERENCES'].map(entry => (
      <Text key={entry} accessibilityRole="link" style={styles.entry}>
        {entry}
      </Text>
    ))}
  </View>
);

/**
 * With box-none the container itself takes no touches, so only the text can be hit and the rest
 * reaches what lies below.
 */
const Toast = ({ message }: Props) => (
  <View style={styles.toastContainer} pointerEvents="box-none">
    <Text style={styles.toast}>{text(message)}</Text>
  </View>
);

/**
 * The backdrop fills the whole area. Close passes the sheet's own id, so it dismisses the right
 * overlay whatever id the layout chose.
 */
const Sheet = ({ componentId }: Props) => (
  <View style={styles.backdrop}>
    <View style={styles.sheet}>
      <Text style={styles.entry}>Sheet</Text>
      <Button label="Close" onPress={() => void navigation.dismissOverlay(text(componentId))} />
    </View>
  </View>
);

const Logo = () => <Text style={styles.logo}>VELK</Text>;
const Badge = () => <Text style={styles.badge}>LIVE NOW (3)</Text>;

/**
 * Throws during rendering until its props hold a truthy isFixed, so a props update can bring it
 * back.
 */
function Broken({ isFixed }: Props) {
  if (!isFixed) throw new Error('This screen is broken');
  return <Text style={styles.text}>Fixed</Text>;
}

// Fails separately from the render, at the moment when the options are asked for.
Broken.options = (): Options => {
  throw new Error('Its options are broken');
};

const Titled: ComponentType<Props> & { options: (props: Props) => Options } = props => (
  <Page {...props} />
);
// The title follows the props, while the subtitle is fixed. A test can therefore see which of the
// two a later merge replaces.
Titled.options = ({ heading }) => ({
  topBar: { title: { text: text(heading) }, subtitle: { text: 'From the component' } },
});

export const screens: Record<string, ComponentType<Props>> = {
  badge: Badge,
  broken: Broken,
  logo: Logo,
  menu: Menu,
  page: Page,
  sheet: Sheet,
  titled: Titled,
  toast: Toast,
};

/**
 * Twelve cards of 96 with gaps of 12 take 12 × 96 + 11 × 12 = 1284 pixels, so a page is taller
 * than a phone's screen and scrolls.
 */
const styles = StyleSheet.create({
  page: { padding: 16, paddingTop: 72, gap: 12 },
  heading: { color: '#FFFFFF', fontSize: 24, fontWeight: 'bold' },
  text: { color: '#C9CCD6' },
  card: { height: 96, padding: 16, borderRadius: 8, backgroundColor: '#232838' },
  button: {
    alignSelf: 'flex-start',
    minHeight: 44,
    justifyContent: 'center',
    paddingHorizontal: 20,
    borderRadius: 4,
    backgroundColor: '#E5484D',
  },
  buttonText: { color: '#FFFFFF', fontWeight: 'bold' },
  menu: { flex: 1, justifyContent: 'center', gap: 24, padding: 24, backgroundColor: '#FFFFFF' },
  entry: { color: '#1B1E28', fontSize: 16 },
  toastContainer: { flex: 1, justifyContent: 'flex-end', alignItems: 'center', paddingBottom: 120 },
  toast: { padding: 16, borderRadius: 35, color: '#FFFFFF', backgroundColor: '#3A4158' },
  backdrop: { flex: 1, justifyContent: 'flex-end', backgroundColor: 'rgba(0, 0, 0, 0.6)' },
  sheet: { gap: 24, padding: 24, backgroundColor: '#FFFFFF' },
  logo: { color: '#FFFFFF', fontSize: 22, fontWeight: 'bold', letterSpacing: 4 },
  badge: {
    marginHorizontal: 8,
    padding: 6,
    borderRadius: 4,
    color: '#FFFFFF',
    fontSize: 11,
    fontWeight: 'bold',
    backgroundColor: '#D92D20',
  },
});
