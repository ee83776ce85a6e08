import { StyleSheet, View } from 'react-native';
import { Page } from '../../../components/Page';
import { Text } from '../../../components/Text';
import { Colors } from '../../../components/theme/colors';
import { RouterDirector } from '../../../core/navigation/RouterDirector';
import type { ScreenParams } from '../../../core/navigation/ScreenParams';

/** What a recogniser has found in a picture, to look into a reading that went wrong. */
export function TextShow({ text = [] }: ScreenParams['TextShow']) {
  const lines = text.flatMap(block => block.lines);
  return (
    <Page title="Hasil" look="navy" showHomeButton={false} back={() => RouterDirector('KTP_RECOGNITION')}>
      <Texts title="Blocks" texts={text.map(block => block.text)} />
      <Texts title="Lines" texts={lines.map(line => line.text)} />
      <Texts title="Words" texts={lines.flatMap(line => line.words.map(word => word.text))} />
    </Page>
  );
}

const Texts = ({ title, texts }: { title: string; texts: string[] }) => (
  <View>
    <Text role="heading" textLabel={title} />
    {texts.map((text, index) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: the texts stay as they are, and may repeat
      <View key={index} style={styles.row}>
        <Text textLabel={text} kind="body" />
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  row: { paddingVertical: 8, borderBottomWidth: 1, borderBottomColor: Colors.SHADE_GREY },
});
