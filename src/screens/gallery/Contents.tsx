/*
 * Shows the pieces that fill a page between its header and its foot, such as rows, a search field,
 * badges and a progress bar. Most are given fixed values; the search field and the switch are
 * controlled, so their values live in this component and return to them as props.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { ActivityIndicator } from '../../components/ActivityIndicator';
import { Badge } from '../../components/Badge';
import { CardRow } from '../../components/CardRow';
import { Icon } from '../../components/Icon';
import { ListRow } from '../../components/ListRow';
import { ProgressBar } from '../../components/ProgressBar';
import { SearchField } from '../../components/SearchField';
import { Switch } from '../../components/Switch';
import { Colors } from '../../components/theme/colors';
import { Images } from '../../components/theme/images';
import { ValueRow } from '../../components/ValueRow';
import { Sample } from './Sample';

/**
 * Gives the rows something to call when tapped, without leaving the page.
 */
const nothing = () => {};

/** What stands on a page. */
export function Contents() {
  // Without this the typed text would have nowhere to go, as the field shows what it is handed. No
  // list is filtered by it.
  const [search, setSearch] = useState('');
  // Starts on, so the switch is first seen in that state; setOn is passed as it is and takes the
  // new value straight from the switch.
  const [on, setOn] = useState(true);
  return (
    <>
      <Sample name="ListRow in a list, CardRow alone">
        <View>
          <ListRow title="Ubah Email" action={nothing} />
          <ListRow title="Whatsapp" text="0812 0000 1111" action={nothing} />
        </View>
        <CardRow picture={Images.IcoOtherProduct} text="Temukan Produk Pinjaman" action={nothing} />
        <CardRow picture={Images.IcoPurchasePLN} title="PLN" text="Token listrik" action={nothing} />
      </Sample>
      <Sample name="ValueRow">
        <ValueRow label="Nilai Cicilan" value="Rp. 561.000" />
        <ValueRow label="Jatuh tempo" value="25 Des 2026" />
      </Sample>
      <Sample name="SearchField">
        <SearchField text={search} change={setSearch} />
      </Sample>
      <Sample name="Badge, Icon, Switch, ActivityIndicator">
        <View style={{ flexDirection: 'row', alignItems: 'center', gap: 16 }}>
          <Badge badgeLabel={3} badgeColor={Colors.RED} />
          <Badge badgeLabel={128} />
          <Icon iconType="material" iconName="delete" iconSize={28} />
          <Switch label="Notifikasi" toggleValue={on} action={setOn} />
          <ActivityIndicator indicatorSize={32} />
        </View>
      </Sample>
      <Sample name="ProgressBar">
        <ProgressBar label="Mengunggah foto" progressPercentage={30} progressHeight={8} progressBorderRadius={4} />
      </Sample>
    </>
  );
}
