/*
 * Lays out a credential screen: a white header, an optional picture and heading, then the caller's
 * fields, all inside the shared form screen. It keeps no state; the caller owns the fields and
 * decides what submitting and going back do.
 */
import type { ReactNode } from 'react';
import { type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { FormScreen } from '../../components/form/FormScreen';
import { HeaderPlainV2 } from '../../components/headers/HeaderPlainV2';
import { Image } from '../../components/Image';
import { Text } from '../../components/Text';
import { Colors } from '../../components/theme/colors';
import { Sizes } from '../../components/theme/sizes';
import { t } from '../../i18n/t';
import type { TextKey } from '../../i18n/texts';

interface Props {
  /**
   * Goes to the form screen as a key, but to the header as translated text.
   */
  title: TextKey;
  /** Large, above the fields. */
  heading?: TextKey;
  /**
   * With a picture, the heading is centred below it; a heading alone keeps the normal alignment.
   * With neither, the block is left out, so no empty space stands above the fields.
   */
  picture?: ImageSourcePropType;
  /** Of the back button and the back key; one screen back if not given. */
  back?: () => void;
  /**
   * Shown unless the caller passes false.
   */
  showHomeButton?: boolean;
  /**
   * Falls back to the key next_button.
   */
  submitLabel?: TextKey;
  onSubmit: () => void;
  /**
   * Drawn below the picture and heading.
   */
  children: ReactNode;
}

/** The white form of sign-in and of everything that changes a credential. */
export function CredentialForm({
  title,
  heading,
  picture,
  back,
  showHomeButton = true,
  submitLabel = 'next_button',
  onSubmit,
  children,
}: Props) {
  return (
    <FormScreen
      title={title}
      header={
        <HeaderPlainV2 textLabel={t(title)} textSize={Sizes.fnt_5} showHomeButton={showHomeButton} action={back} />
      }
      statusBarColor={Colors.WHITE}
      submitLabel={submitLabel}
      onSubmit={onSubmit}
    >
      {(picture || heading) && (
        <View style={picture ? styles.middle : undefined}>
          {picture && <Image imageSource={picture} imageStyle={styles.picture} />}
          {heading && <Text textLabel={t(heading)} textSize={Sizes.fnt_7} textColor={Colors.BLACK} role="heading" />}
        </View>
      )}
      {children}
    </FormScreen>
  );
}

/**
 * The gap of 12 counts only between picture and heading, as this style is used only with a
 * picture.
 */
const styles = StyleSheet.create({ middle: { alignItems: 'center', gap: 12 }, picture: { width: 120, height: 120 } });
