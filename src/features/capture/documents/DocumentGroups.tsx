/*
 * Lays out groups of documents as headed rows that scroll sideways, and leaves the drawing of each
 * document to the caller's tile function. The category serves as key and as heading, so it must
 * differ between groups, just as the document category must within a group.
 */
import { Fragment, type ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Text } from '../../../components/Text';
import { CapitalizedFirst } from '../../../core/formatters';
import { t } from '../../../i18n/t';
import type { DocumentGroup, PersonalDocument } from './Documents';

interface Props {
  groups: readonly DocumentGroup[];
  tile: (document: PersonalDocument) => ReactNode;
}

/** Documents by what they are about, each group in a row of its own. */
export const DocumentGroups = ({ groups, tile }: Props) =>
  groups.map(({ category, data }) => (
    <View key={category} style={styles.group}>
      <Text role="heading" textLabel={CapitalizedFirst(category)} />
      {category === 'residential' && <Text textLabel={t('resedentialAddressMustFilled')} kind="small" />}
      <ScrollView horizontal style={styles.row} contentContainerStyle={styles.tiles}>
        {data.map(document => (
          <Fragment key={document.personalDocumentCategory}>{tile(document)}</Fragment>
        ))}
      </ScrollView>
    </View>
  ));

/**
 * The margins of -16 widen the row by 16 on both sides, and the padding of 16 puts the first tile
 * back in line with its heading. Tiles can so scroll through to the row's wider edge.
 */
const styles = StyleSheet.create({
  group: { gap: 8 },
  row: { marginHorizontal: -16, flexGrow: 0 },
  tiles: { gap: 12, paddingHorizontal: 16, paddingBottom: 8 },
});
