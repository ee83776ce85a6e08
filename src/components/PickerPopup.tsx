/*
 * Draws a pop-up with a coloured head and a list of rows to choose one from, either plain or with
 * a search field in between. Both forms share `Head` and `Rows`; they differ in the height of the
 * `Modal` and in which rows they pass as `shown`. A press goes straight to the caller's `action`,
 * and the picked row comes back in through `pickedItem`, so the only state held here is the search
 * text.
 */
import { useMemo, useState } from 'react';
import { FlatList, type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import { t } from '../i18n/t';
import { ActivityIndicator } from './ActivityIndicator';
import { Button } from './Button';
import { ButtonV2 } from './ButtonV2';
import { Icon } from './Icon';
import { InputText } from './InputText';
import { Modal } from './Modal';
import type { PickerItem } from './pickerItem';
import { searchChoices } from './searchChoices';
import { Text } from './Text';
import { Colors } from './theme/colors';
import { legible } from './theme/legible';
import { Sizes } from './theme/sizes';

export interface PickerPopupProps {
  showPicker?: boolean;
  /**
   * Left out, it counts as an empty list.
   */
  data?: readonly PickerItem[];
  /** The pressed row. The caller closes the picker. */
  action?: (pickerValue: PickerItem['pickerValue'], pickerName: string) => void;
  /**
   * Called by the cross in the head and handed to the `Modal` as its own way to close.
   */
  dismissPicker?: () => void;
  titlePicker?: string;
  /**
   * Goes through `legible` before the white title is set on it.
   */
  backgroundTitle?: string;
  /**
   * Marks the row that has both the same value and the same name; with null no row is marked.
   */
  pickedItem?: PickerItem | null;
  /**
   * Comes last among the styles of a row's name, so it wins over the line through an unavailable
   * one.
   */
  specialCaseStyle?: (item: PickerItem) => StyleProp<TextStyle>;
  /** How the rows are doing, when they come from the server. */
  loading?: ListLoading;
}

/**
 * While `isAsking` or `hasFailed` is set, a spinner or a message stands in place of the rows,
 * whatever `data` holds. `isAsking` is looked at first, so a retry shows the spinner even if
 * `hasFailed` is still set.
 */
export interface ListLoading {
  isAsking: boolean;
  hasFailed: boolean;
  retry: () => void;
}

/** A list to choose one row from. */
export function PickerPopup({ showPicker = false, ...props }: PickerPopupProps) {
  // With the height on auto the box follows its rows, and `styles.fitting` stops it at 70%; beyond
  // that the list scrolls.
  return (
    <Modal
      modalVisible={showPicker}
      modalClose={props.dismissPicker}
      width="88%"
      height="auto"
      modalStyle={styles.fitting}
      label={props.titlePicker}
    >
      <Head {...props} />
      <Rows {...props} shown={props.data ?? []} />
    </Modal>
  );
}

/**
 * The rows in `dataEmpty` are drawn like found ones, so pressing one calls the same `action` with
 * its value and name. The words for an empty result appear only when `dataEmpty` has no rows
 * either.
 */
interface SearchProps extends PickerPopupProps {
  /** Offered when the search finds nothing. */
  dataEmpty?: readonly PickerItem[];
}

/** The same with a search field. */
export const PickerFlatlist = (props: PickerPopupProps) => <PickerFlatlistV2 {...props} />;

/** The same with a way out of a search that finds nothing. */
export function PickerFlatlistV2({ showPicker = false, ...props }: SearchProps) {
  // The height is fixed here, unlike in `PickerPopup`, so the box doesn't shrink and grow with the
  // number of rows found at each letter.
  return (
    <Modal
      modalVisible={showPicker}
      modalClose={props.dismissPicker}
      width="88%"
      height="80%"
      label={props.titlePicker}
    >
      <Search {...props} />
    </Modal>
  );
}

/** Mounted anew with each opening, so every search starts from the whole list. */
function Search({ data = [], dataEmpty = [], ...props }: SearchProps) {
  const [text, setText] = useState('');
  // Made anew only when `data` is another array, not at each letter. A caller that keeps passing
  // the same array spares this work; one that changes the array in place would go on searching
  // with the old `find`.
  const find = useMemo(() => searchChoices(data), [data]);
  const found = useMemo(() => find(text), [find, text]);
  return (
    <>
      <Head {...props} />
      <View style={styles.search}>
        <Icon iconType="material" iconName="search" iconSize={22} iconColor={Colors.SOFT_GREY} />
        <InputText
          inputValue={text}
          action={setText}
          inputAutoFocus
          inputTextSize={Sizes.fnt_4}
          inputPlaceholder={t('kit_search')}
          inputStyle={styles.searchField}
        />
        {text !== '' && (
          <Button action={() => setText('')} label={t('kit_search_clear')} buttonStyle={styles.centred}>
            <Icon iconType="material" iconName="close" iconSize={22} iconColor={Colors.SOFT_GREY} />
          </Button>
        )}
      </View>
      <Rows {...props} shown={found.length ? found : dataEmpty} emptyText={t('kit_nothing_found')} />
    </>
  );
}

/**
 * The defaults stand in for undefined only: an empty `titlePicker` stays empty.
 */
function Head({
  titlePicker = t('LABEL_CHOOSE'),
  backgroundTitle = Colors.BUTTON_V2_BLUE,
  dismissPicker,
}: PickerPopupProps) {
  return (
    <View style={[styles.head, { backgroundColor: legible(backgroundTitle) }]}>
      <Text
        role="heading"
        textLabel={titlePicker}
        textColor={Colors.WHITE}
        textSize={Sizes.fnt_6}
        textFontWeight="500"
        textStyle={styles.title}
      />
      <Button action={dismissPicker} label={t('kit_close')} buttonStyle={styles.centred}>
        <Icon iconType="material" iconName="close" iconSize={24} iconColor={Colors.WHITE} />
      </Button>
    </View>
  );
}

/**
 * `Rows` draws `shown` and leaves `data` aside, so a search can narrow the list or put other rows
 * in its place.
 */
type RowsProps = PickerPopupProps & { shown: readonly PickerItem[]; emptyText?: string };

function Rows({ shown, pickedItem, action, specialCaseStyle, loading, emptyText = t('kit_empty_list') }: RowsProps) {
  if (loading?.isAsking) return <ActivityIndicator indicatorSize={40} />;
  if (loading?.hasFailed) return <RowsMissing retry={loading.retry} />;
  // Value and name must both match: with value 1 and name "A" picked, a row with value 1 and name
  // "B" stays unmarked.
  const isPicked = (item: PickerItem) =>
    pickedItem?.pickerValue === item.pickerValue && pickedItem?.pickerName === item.pickerName;
  // `extraData` is needed because the list skips drawing while its props are the same: a new
  // `pickedItem` with unchanged rows would otherwise leave the old mark. Keys are positions, so
  // two rows with equal values don't clash. With taps set to "handled", a press on a row counts at
  // once while the keyboard is up, instead of only closing it.
  return (
    <FlatList
      data={shown}
      keyExtractor={(_, index) => String(index)}
      extraData={pickedItem}
      initialNumToRender={12}
      windowSize={7}
      keyboardShouldPersistTaps="handled"
      style={styles.list}
      ListEmptyComponent={<Text textLabel={emptyText} textSize={Sizes.fnt_4} textStyle={styles.empty} />}
      renderItem={({ item }) => {
        // Worked out once for the three signs that must agree: the radio state, the grey ground
        // and the tick. An unavailable row can't be pressed, yet it still carries them if it is
        // the picked one.
        const picked = isPicked(item);
        return (
          <Button
            action={() => action?.(item.pickerValue, item.pickerName)}
            role="radio"
            checked={picked}
            disabled={item.unavailable}
            label={item.pickerName}
            buttonStyle={[styles.row, picked && styles.picked]}
          >
            <Text
              textLabel={item.pickerName}
              textSize={Sizes.fnt_4}
              textColor={item.unavailable ? Colors.RED : Colors.DARK_BLACK}
              textStyle={[styles.name, item.unavailable && styles.struck, specialCaseStyle?.(item)]}
            />
            {picked && <Icon iconType="material" iconName="check" iconSize={22} iconColor={Colors.DARK_BLACK} />}
          </Button>
        );
      }}
    />
  );
}

/**
 * Takes the place of the list only, so the head, and the search field where there is one, stay
 * usable.
 */
const RowsMissing = ({ retry }: { retry: () => void }) => (
  <View style={styles.missing}>
    <Icon iconType="material" iconName="cloud-off" iconSize={48} iconColor={Colors.SOFT_GREY} />
    <Text textLabel={t('kit_list_failed_kept')} textSize={Sizes.fnt_4} textFontAlign="center" />
    <ButtonV2 textLabel={t('kit_load_again')} action={retry} buttonStyle={styles.retry} />
  </View>
);

/**
 * `list` both grows and shrinks: it fills the box of fixed height, and under the 70% limit it
 * gives way and scrolls instead of running out of the box. `minWidth: 0` lets the search field
 * become narrower than its text, which leaves room for the clearing cross. The lower corners of
 * `list` have the same radius of 10 as the upper ones of `head`, so change them together.
 */
const styles = StyleSheet.create({
  missing: { alignItems: 'center', gap: 16, padding: 16 },
  retry: { alignSelf: 'stretch' },
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingLeft: 20,
    paddingVertical: 4,
    borderTopLeftRadius: 10,
    borderTopRightRadius: 10,
  },
  title: { flex: 1 },
  centred: { justifyContent: 'center' },
  search: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 56,
    paddingLeft: 20,
    borderBottomWidth: 1,
    borderBottomColor: Colors.SHADE_GREY,
  },
  searchField: { flex: 1, minWidth: 0 },
  // As high as its rows, up to here.
  fitting: { maxHeight: '70%' },
  list: { flexGrow: 1, flexShrink: 1, borderBottomLeftRadius: 10, borderBottomRightRadius: 10 },
  row: { paddingHorizontal: 20, paddingVertical: 15, borderBottomWidth: 1, borderBottomColor: Colors.SHADE_GREY },
  picked: { backgroundColor: Colors.SHADE_GREY },
  name: { flex: 1 },
  struck: { textDecorationLine: 'line-through' },
  empty: { padding: 24, textAlign: 'center' },
});
