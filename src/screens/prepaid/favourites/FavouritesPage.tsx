/*
 * Shows the saved numbers of one category, with a search, a dialog for adding and a question
 * before deleting. What differs between categories comes in through `favourites`, so the page
 * itself knows none of them. The list is loaded by category into `all`, and `shown` is what the
 * search leaves of it, sorted by note. Adding and deleting don't touch that list themselves: after
 * either one it is loaded again. A tap on an entry goes to the caller's `choose`.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '../../../components/buttons/Button';
import { DeleteButton } from '../../../components/buttons/DeleteButton';
import { FilledButton } from '../../../components/buttons/FilledButton';
import { Dialog } from '../../../components/Dialog';
import { type Check, useLast, useNewest, Waiting, type Wording, word } from '../../../components/form';
import { Image } from '../../../components/Image';
import { LoadAgain } from '../../../components/LoadAgain';
import { Page } from '../../../components/Page';
import { SearchField } from '../../../components/SearchField';
import { Text } from '../../../components/Text';
import { Colors } from '../../../components/theme/colors';
import { Images } from '../../../components/theme/images';
import { isDark } from '../../../components/theme/legible';
import { tell } from '../../../core/dialogs';
import { StringToRGB } from '../../../core/formatters';
import { whileLoading } from '../../../core/overlays/whileLoading';
import { t } from '../../../i18n/t';
import type { TextKey } from '../../../i18n/texts';
import { accepted } from '../../../network/accepted';
import type { Answer } from '../../../network/answer';
import { AddFavourite } from './AddFavourite';
import { deleteFavourite, type FavoriteEntry, loadFavourites } from './favouriteRequests';

/**
 * With 19 saved the dialog still opens for the 20th; with 20 the tap on add brings only a message.
 */
const MOST = 20;

export interface NewFavourite {
  /**
   * The field names are also the names used by the checks and by `form.field`, so a change here
   * has to be made there as well.
   */
  msisdn: string;
  note: string;
}

/** What differs from one list of favourites to another. */
export interface Favourites {
  title: Wording;
  /**
   * Goes to the server with loading, saving and deleting alike, and so decides which list is
   * meant.
   */
  category: string;
  /**
   * Without a `type` the field in `AddFavourite` is 'numeric'; `length` is passed to it as it
   * stands, undefined included.
   */
  number: { label: TextKey; placeholder: string; length?: number; type?: 'phone-pad' };
  checks: Check<NewFavourite>[];
  /** Over the search. */
  label?: TextKey;
  search: TextKey;
  /** The title over a new one. */
  add: TextKey;
  /** What leaves one undeleted. */
  keep: TextKey;
  /** Each has a coloured letter. */
  hasBadges?: true;
  /** The search looks at the numbers too. */
  findsNumbers?: true;
  /** Asks the server whether there is such a number, before it is saved. */
  verify?: (msisdn: string) => Promise<Answer>;
}

interface Props {
  favourites: Favourites;
  /** The number with which the first new one begins. */
  firstNumber?: string;
  /**
   * The page neither navigates nor closes after this; where the entry leads is up to the caller.
   */
  choose: (entry: FavoriteEntry) => void;
}

/**
 * Ignores case and looks at the start only: "bu" finds "Budi" but not "Ibu". An empty search is
 * the start of every text, so it leaves the whole list.
 */
const beginsWith = (text: string, start: string) => text.toUpperCase().startsWith(start.toUpperCase());

/** Saved numbers: a tap takes one back to the purchase. */
export function FavouritesPage({ favourites, choose, ...props }: Props) {
  const { category, findsNumbers } = favourites;
  const { value, hasFailed, refusal, ask } = useNewest(loadFavourites);
  // As long as this holds a list, neither the waiting sign nor `LoadAgain` is drawn, so a reload
  // that fails doesn't put an error in the list's place.
  const all = useLast(value);
  const [search, setSearch] = useState('');
  const [isAdding, setIsAdding] = useState(false);
  // Kept as state because it is used up by the first new favourite. A later change of the prop is
  // not taken over.
  const [firstNumber, setFirstNumber] = useState(props.firstNumber);
  // Both the entry to be deleted and the sign that the question is open: undefined closes the
  // dialog.
  const [doomed, setDoomed] = useState<FavoriteEntry>();
  const reload = () => void ask(category);
  // Runs at the start and again for another category. `void` keeps the promise from being
  // returned, since an effect may return only a clean-up function.
  useEffect(() => void ask(category), [ask, category]);

  // `filter` makes a new array, so the sorting in place leaves `all` as it was loaded. Numbers are
  // searched only with `findsNumbers`: there "6032" finds a card that begins with it, elsewhere it
  // finds only notes that do. Stays undefined until there is a list.
  const shown = all
    ?.filter(({ note, msisdn }) => beginsWith(note, search) || (findsNumbers && beginsWith(msisdn, search)))
    .sort((one, other) => one.note.localeCompare(other.note));

  const add = () => {
    // Counts the whole list, not what the search has left of it. Before a list has come there is
    // nothing to count, and the dialog opens.
    if (all && all.length >= MOST) tell(t('INFO_GLOBAL_ERROR_LIMIT_FAVORITE'));
    else setIsAdding(true);
  };

  async function remove(entry: FavoriteEntry): Promise<void> {
    const answer = accepted(await whileLoading(deleteFavourite(category, entry), 'loading_change'));
    // `doomed` is still set here, so the question stays open and can be answered again.
    if (!answer) return;
    setDoomed(undefined);
    tell(answer.message);
    // The entry leaves the screen only with the new list; nothing is taken out of `all` by hand.
    reload();
  }

  // An empty list and an empty search result have different texts: the first asks whether `all` is
  // empty, the second whether `shown` is empty although `all` isn't. Before the first list comes,
  // neither is shown.
  return (
    <Page title={word(favourites.title)} look="navy">
      <FilledButton
        textLabel={t('LABEL_GLOBAL_ADD_NEW')}
        invertColor
        leading={<Image imageSource={Images.IcoPlusCircle} imageStyle={styles.icon} />}
        action={add}
      />
      <View style={styles.search}>
        {favourites.label && <Text textLabel={t(favourites.label)} kind="small" />}
        <SearchField text={search} change={setSearch} hint={t(favourites.search)} />
      </View>
      {!all && (hasFailed ? <LoadAgain action={reload} refusal={refusal} /> : <Waiting />)}
      {all?.length === 0 && <Text textLabel={t('favourites_none')} kind="body" />}
      {all && all.length > 0 && shown?.length === 0 && <Text textLabel={t('kit_nothing_found')} kind="body" />}
      <View>
        {shown?.map(entry => (
          <Entry
            key={entry.favTransactionNumberId}
            entry={entry}
            hasBadge={favourites.hasBadges}
            choose={() => choose(entry)}
            remove={() => setDoomed(entry)}
          />
        ))}
      </View>
      {isAdding && (
        <AddFavourite
          favourites={favourites}
          firstNumber={firstNumber}
          close={() => {
            // Takes `AddFavourite` off the screen and its form with it, so the next one starts
            // afresh.
            setIsAdding(false);
            // Happens after cancelling as well as after saving: from the second opening on, the
            // number field is empty.
            setFirstNumber(undefined);
          }}
          changed={reload}
        />
      )}
      <Dialog
        visible={doomed !== undefined}
        close={() => setDoomed(undefined)}
        title={`${t('DELETE_CHAT')}${doomed?.note ?? ''}${t('DELETE_FAVORITES')}?`}
        button={{ label: t('VERIFICATION_VALID_LENDER_ACCEPT'), action: () => doomed && void remove(doomed) }}
        second={{ label: t(favourites.keep), action: () => setDoomed(undefined) }}
      />
    </Page>
  );
}

interface EntryProps {
  entry: FavoriteEntry;
  hasBadge?: boolean;
  choose: () => void;
  remove: () => void;
}

/**
 * The delete button stands beside the choosing button, not inside it, so that a tap on it doesn't
 * also choose the entry. Its label names the note, which tells the delete buttons of several
 * entries apart.
 */
const Entry = ({ entry, hasBadge, choose, remove }: EntryProps) => (
  <View style={styles.entry}>
    <Button action={choose} buttonStyle={styles.choice}>
      {hasBadge && <Badge note={entry.note} />}
      <View style={styles.words}>
        <Text textLabel={entry.note} kind="body" strong />
        <Text textLabel={entry.msisdn} kind="body" />
      </View>
    </Button>
    <DeleteButton action={remove} label={`${t('LABEL_GLOBAL_DELETE')} ${entry.note}`} />
  </View>
);

/**
 * The circle's colour is worked out from the note, so the letter's colour has to be picked to suit
 * it: white on a dark one, the main colour on a light one. It is hidden from screen readers
 * because the full note stands next to it.
 */
function Badge({ note }: { note: string }) {
  const colour = StringToRGB(note);
  return (
    <View style={[styles.badge, { backgroundColor: colour }]} aria-hidden>
      <Text
        textLabel={note.charAt(0).toUpperCase()}
        kind="title"
        textStyle={{ color: isDark(colour) ? Colors.WHITE : Colors.MAIN_PRIMARY }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  icon: { width: 26, height: 26 },
  search: { gap: 6 },
  entry: { flexDirection: 'row', minHeight: 60, borderBottomWidth: 1, borderBottomColor: Colors.SHADE_GREY },
  choice: { flex: 1, gap: 12, paddingVertical: 8 },
  words: { flex: 1 },
  badge: { width: 44, height: 44, borderRadius: 22, alignItems: 'center', justifyContent: 'center' },
});
