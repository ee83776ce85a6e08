import '../../i18n/lateTexts';
import { type ComponentType, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { ButtonV3 } from '../../components/ButtonV2';
import { HeaderPlain } from '../../components/headers/HeaderPlain';
import { PageContainer } from '../../components/PageContainer';
import { Colors } from '../../components/theme/colors';
import { developmentParameter } from '../../platform/device/developmentPage';
import { Charts } from './Charts';
import { Choices } from './Choices';
import { Fields } from './Fields';
import { Frames } from './Frames';
import { Headers } from './Headers';
import { Overlays } from './Overlays';
import { Parts } from './Parts';
import { TextsAndButtons } from './TextsAndButtons';

/** Pages of samples, under the name that the address takes: /?gallery=fields */
const samples: Record<string, ComponentType> = {
  parts: Parts,
  buttons: TextsAndButtons,
  fields: Fields,
  choices: Choices,
  headers: Headers,
  frames: Frames,
  charts: Charts,
  overlays: Overlays,
};

/** Every component of the kit in its states. Only development builds can open it. */
export function Gallery() {
  const [page, setPage] = useState(developmentParameter('gallery') ?? '');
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
              <ButtonV3 key={name} invertColor textLabel={name} action={() => setPage(name)} />
            ))}
          </View>
        )}
      </ScrollView>
    </PageContainer>
  );
}

const styles = StyleSheet.create({ content: { padding: 20, gap: 28 }, list: { gap: 8 } });
