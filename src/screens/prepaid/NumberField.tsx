/*
 * Draws the number's field with the provider's logo and a way to the favourites, laid out by the
 * kind of purchase. The draft in the form holds the digits, and this component observes it, so
 * each digit decides anew where the logo stands. Typing reports through `changed`, while a
 * favourite comes back through `take`.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Button } from '../../components/buttons/Button';
import { type Form, TextField } from '../../components/form';
import { Image } from '../../components/Image';
import { Text } from '../../components/Text';
import { Colors } from '../../components/theme/colors';
import { Images } from '../../components/theme/images';
import { Sizes } from '../../components/theme/sizes';
import { t } from '../../i18n/t';
import { ProviderLogo } from './ProviderLogo';
import type { Draft, Purchase } from './purchase';

interface Props {
  purchase: Purchase;
  form: Form<Draft>;
  /** Whom the number belongs to, once the server has found out. */
  provider?: string;
  changed: () => void;
  take: (number: string) => void;
  askToSignIn: () => void;
}

/** What stands beside the digits, and the width of one. */
const BESIDE = 192;
/**
 * An estimate in layout units, not a measured width; a larger digit style needs a larger value
 * here.
 */
const DIGIT = 9;

/** The number to buy for, typed or taken from the favourites. */
export const NumberField = observer(function NumberField(props: Props) {
  const { purchase, form, provider, changed, take, askToSignIn } = props;
  const { number, asksFrom, logoNamesLang, openFavourites } = purchase;
  const { width } = useWindowDimensions();
  // On a screen 360 wide, 360 - 192 = 168 remain: 18 digits need 162 and leave the logo in the
  // field, 19 need 171 and send it below. A long kind skips this sum and keeps the logo inside.
  const hasRoom = number.isLong || width - BESIDE > form.draft.number.length * DIGIT;
  // Kinds without `asksFrom` get no logo, even where the offers name a provider.
  const logo = asksFrom && provider ? <ProviderLogo provider={provider} namesLang={logoNamesLang} /> : undefined;
  // Without `openFavourites` this is falsy, and neither the link nor the button is drawn. The
  // value 'signIn' stands for a guest, who gets the prompt; otherwise it is a function that
  // receives the digits typed so far and the way to hand back a choice.
  const favourites = openFavourites && {
    open: () => (openFavourites === 'signIn' ? askToSignIn() : openFavourites(form.draft.number, take)),
  };
  return (
    <View>
      {number.isLong && favourites && <FavouritesLink {...favourites} />}
      <View style={styles.row}>
        <View style={styles.field}>
          <TextField
            {...form.field('number')}
            label={number.label}
            placeholder={number.placeholder}
            type={number.type ?? 'numeric'}
            length={number.length}
            onChanged={changed}
            trailing={hasRoom ? logo : undefined}
          />
          {!hasRoom && logo}
        </View>
        {!number.isLong && favourites && <FavouritesButton {...favourites} />}
      </View>
    </View>
  );
});

/**
 * Stands beside a short number. It shows a picture alone, so the label carries its name.
 */
const FavouritesButton = ({ open }: { open: () => void }) => (
  <Button
    action={open}
    label={t('LABEL_GLOBAL_FAVORITE')}
    buttonRounded={Sizes.bdr_rds_1}
    buttonBorder={1}
    buttonBorderColor={Colors.SHADE_GREY}
    buttonStyle={styles.favourites}
  >
    <Image imageSource={Images.IcoFavorites} imageStyle={styles.picture} />
  </Button>
);

/**
 * Stands above a long number, which thereby keeps the whole width of the row.
 */
const FavouritesLink = ({ open }: { open: () => void }) => (
  <Button action={open} buttonStyle={styles.link}>
    <Image imageSource={Images.IcoPlusCircle} imageStyle={styles.plus} />
    <Text textLabel={t('LABEL_GLOBAL_FAVORITE')} kind="body" textFontWeight="500" textColor={Colors.BUTTON_V2_BLUE} />
  </Button>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 12 },
  field: { flex: 1, gap: 6 },
  // Beside the field's box, below its label.
  favourites: { width: 52, height: 52, marginTop: 25, justifyContent: 'center' },
  picture: { width: 30, height: 30 },
  link: { alignSelf: 'flex-end', alignItems: 'center', gap: 8, marginTop: -8 },
  plus: { width: 24, height: 24 },
});
