/*
 * Shows either a list of sample pages or the one that was chosen, under a header that leads back
 * to the list. The name of the page is the only state: it starts from the development parameter, a
 * tap on a list button sets it and the header's back action empties it. The first import binds no
 * name and is there for what loading it does.
 */
import '../../i18n/lateTexts';
import { type ComponentType, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { FilledButton } from '../../components/buttons/FilledButton';
import { HeaderPlain } from '../../components/headers/HeaderPlain';
import { PageContainer } from '../../components/PageContainer';
import { Colors } from '../../components/theme/colors';
import { developmentParameter } from '../../platform/device/developmentPage';
import { Buttons } from './Buttons';
import { Contents } from './Contents';
import { Fields } from './Fields';
import { Home } from './Home';
import { Kept } from './Kept';
import { Overlays } from './Overlays';
import { Pages } from './Pages';
import { Parts } from './Parts';
import { Texts } from './Texts';

/** From what every screen takes to what none does, under the name that the address takes: /?gallery=fields */
const samples: Record<string, ComponentType> = {
  texts: Texts,
  buttons: Buttons,
  pages: Pages,
  contents: Contents,
  fields: Fields,
  overlays: Overlays,
  home: Home,
  parts: Parts,
  kept: Kept,
};

/** Every component of the kit in its states. Only development builds can open it. */
export function Gallery() {
  // Only the first render uses the parameter; after that the buttons and the header decide.
  // Without one the page is empty text, which means the list.
  const [page, setPage] = useState(developmentParameter('gallery') ?? '');
  // Undefined for empty text or a name that isn't a key above, and then the list is drawn. The
  // capital letter is needed, because JSX takes a lowercase tag for a built-in element.
  const Samples = samples[page];
  return (
    <PageContainer statusBarColor={Colors.MAIN_PRIMARY}>
      <HeaderPlain textLabel={page || 'Galeri'} showBackButton={page !== ''} action={() => setPage('')} />
      <ScrollView contentContainerStyle={styles.content}>
        {Samples ? (
          <Samples />
        ) : (
          <View style={styles.list}>
            {Object.keys(samples).map(name => (
              <FilledButton key={name} invertColor textLabel={name} action={() => setPage(name)} />
            ))}
          </View>
        )}
      </ScrollView>
    </PageContainer>
  );
}

const styles = StyleSheet.create({ content: { padding: 20, gap: 28 }, list: { gap: 8 } });
