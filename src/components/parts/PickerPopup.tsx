/*
 * Shows a dialog with rows to choose from, in a plain form and in one with a search field. Both
 * forms put their content into the same dialog frame and draw their rows with the same component;
 * they differ in how they arrive at the rows to show. A press hands the row's value and name to
 * the caller, who holds both the choice and whether the picker is open. The loading state is read
 * in two places: the frame offers the retry button, and the rows give way to a wait or a failure.
 */
import { type ReactNode, useMemo, useState } from 'react';
import { FlatList, type StyleProp, StyleSheet, type TextStyle, useWindowDimensions, View } from 'react-native';
import { t } from '../../i18n/t';
import { ActivityIndicator } from '../ActivityIndicator';
import { Button } from '../buttons/Button';
import { Dialog } from '../Dialog';
import { Icon } from '../Icon';
import { MissingMark } from '../MissingMark';
import { SearchField } from '../SearchField';
import { Text } from '../Text';
import { Colors } from '../theme/colors';
import { Sizes } from '../theme/sizes';
import type { PickerItem } from './pickerItem';
import { searchChoices } from './searchChoices';

export interface PickerPopupProps {
  showPicker?: boolean;
  data?: readonly PickerItem[];
  /** The pressed row. The caller closes the picker. */
  action?: (pickerValue: PickerItem['pickerValue'], pickerName: string) => void;
  dismissPicker?: () => void;
  titlePicker?: string;
  /**
   * Compared by value and name, not by identity, so a copy of the row or one from an earlier
   * answer still marks it.
   */
  pickedItem?: PickerItem | null;
  specialCaseStyle?: (item: PickerItem) => StyleProp<TextStyle>;
  /** How the rows are doing, when they come from the server. */
  loading?: ListLoading;
}

/**
 * Left out for rows that the caller has at hand; they then show at once.
 */
export interface ListLoading {
  isAsking: boolean;
  hasFailed: boolean;
  /** The server's words, when it has answered and refused. */
  refusal?: string;
  retry: () => void;
}

/** A list to choose one row from. */
export const PickerPopup = ({ showPicker = false, ...props }: PickerPopupProps) => (
  <List {...props} isOpen={showPicker}>
    <Rows {...props} shown={props.data ?? []} />
  </List>
);

type ListProps = PickerPopupProps & { isOpen: boolean; children: ReactNode };

/**
 * The retry button depends on `hasFailed` alone, while the rows look at `isAsking` first. With
 * both set, the button stands below a running wait.
 */
const List = ({ isOpen, titlePicker = t('LABEL_CHOOSE'), dismissPicker, loading, children }: ListProps) => (
  <Dialog
    visible={isOpen}
    close={dismissPicker}
    showCross
    title={titlePicker}
    list={children}
    button={loading?.hasFailed ? { label: t('kit_load_again'), action: loading.retry } : undefined}
  />
);

interface SearchProps extends PickerPopupProps {
  /** Offered when the search finds nothing. */
  dataEmpty?: readonly PickerItem[];
}

/** The same with a search field, and a way out of a search that finds nothing. */
export const PickerFlatlist = ({ showPicker = false, ...props }: SearchProps) => (
  <List {...props} isOpen={showPicker}>
    <Search {...props} />
  </List>
);

/** Mounted anew with each opening, so every search starts from the whole list. */
function Search({ data = [], dataEmpty = [], ...props }: SearchProps) {
  const [text, setText] = useState('');
  // Kept apart from the search itself, because `find` holds the upper-case names after the first
  // letter typed. A new `data` array makes a new `find`, so a caller should pass the same array as
  // long as its rows are the same.
  const find = useMemo(() => searchChoices(data), [data]);
  // When nothing is found, `dataEmpty` takes the place of the rows, also where `data` itself is
  // empty and no letter is typed. The words for an empty search appear only if `dataEmpty` has no
  // rows either.
  const found = useMemo(() => find(text), [find, text]);
  // Follows the window, so turning the phone sets the height anew: 800 gives 480, and 400 gives
  // 240.
  const { height } = useWindowDimensions();
  return (
    // It keeps its height while the rows get fewer.
    <View style={[styles.whole, { height: height * 0.6 }]}>
      <SearchField text={text} change={setText} autoFocus />
      <Rows {...props} shown={found.length ? found : dataEmpty} emptyText={t('kit_nothing_found')} />
    </View>
  );
}

type RowsProps = PickerPopupProps & { shown: readonly PickerItem[]; emptyText?: string };

function Rows({ shown, pickedItem, action, specialCaseStyle, loading, emptyText = t('kit_empty_list') }: RowsProps) {
  // Tested before the failure, so a caller that leaves `hasFailed` set while asking again shows
  // the wait and not the old message.
  if (loading?.isAsking) return <ActivityIndicator indicatorSize={40} />;
  if (loading?.hasFailed) return <RowsMissing refusal={loading.refusal} />;
  // The value alone won't do, as it may be absent: two rows without one would both be marked. With
  // nothing picked, such a row has an equal value, undefined, but its name still differs.
  const isPicked = (item: PickerItem) =>
    pickedItem?.pickerValue === item.pickerValue && pickedItem?.pickerName === item.pickerName;
  // Keys are positions, since values may be absent or repeated; after a search the same key can
  // stand for another row, so a row must keep no state of its own. `extraData` tells the list to
  // draw again when only the choice has changed. With "handled", a tap on a row counts at once
  // while the search keyboard is open, instead of only closing it.
  return (
    <FlatList
      data={shown}
      keyExtractor={(_, index) => String(index)}
      extraData={pickedItem}
      initialNumToRender={12}
      windowSize={7}
      keyboardShouldPersistTaps="handled"
      style={styles.list}
      ListEmptyComponent={<Text textLabel={emptyText} kind="body" textStyle={styles.empty} />}
      renderItem={({ item }) => {
        const picked = isPicked(item);
        // An unavailable row stays in sight but is disabled, so its press reports nothing. The
        // caller's `specialCaseStyle` comes last and thus wins over the line through the name.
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
              kind="body"
              textColor={item.unavailable ? Colors.RED : Colors.MAIN_PRIMARY}
              textStyle={[styles.name, item.unavailable && styles.struck, specialCaseStyle?.(item)]}
            />
            {picked && <Icon iconType="material" iconName="check" iconSize={24} iconColor={Colors.BUTTON_V2_BLUE} />}
          </Button>
        );
      }}
    />
  );
}

/**
 * An empty refusal counts like an absent one in both places, so the mark and the words agree.
 */
const RowsMissing = ({ refusal }: { refusal?: string }) => (
  <View style={styles.missing}>
    <MissingMark size={48} isRefused={!!refusal} />
    <Text textLabel={refusal || t('kit_list_failed_kept')} kind="body" textFontAlign="center" />
  </View>
);

const styles = StyleSheet.create({
  missing: { alignItems: 'center', gap: 16, padding: 16 },
  whole: { flexShrink: 1, gap: 8 },
  // As high as its rows, as long as there is room.
  list: { flexGrow: 0, flexShrink: 1 },
  row: { minHeight: 52, paddingHorizontal: 12, paddingVertical: 8, borderRadius: Sizes.bdr_rds_1 },
  picked: { backgroundColor: Colors.ICON_BACKGROUND },
  name: { flex: 1 },
  struck: { textDecorationLine: 'line-through' },
  empty: { padding: 24, textAlign: 'center' },
});
