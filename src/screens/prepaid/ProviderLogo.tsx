/*
 * Shows the provider's picture, fetched in the background and kept for as long as the app runs.
 * The map outlives the component, so a logo that was loaded once needs no second request.
 */
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { useNewest } from '../../components/form';
import { Image } from '../../components/Image';
import { Text } from '../../components/Text';
import { isSuccess } from '../../network/answer';
import { postAPIBackground } from '../../network/clients';
import { Endpoints } from '../../network/endpoints';
import { asPictureData, recordOf } from '../../network/readAnswer';

/** They stay the same, and each further digit of a number would ask again. */
const known = new Map<string, string>();

/**
 * Kept by the provider alone: `namesLang` shapes the request but doesn't tell two entries apart.
 */
async function loadLogo(provider: string, namesLang?: boolean): Promise<string | undefined> {
  const kept = known.get(provider);
  if (kept) return kept;
  const answer = await postAPIBackground(Endpoints.PURCHASE_PULSA_IMAGE, {
    fields: namesLang ? { provider } : { provider, lang: undefined },
    reads: recordOf({ providerImage: asPictureData }),
  });
  // A failure isn't kept, so the next question for this provider goes to the server again.
  if (!isSuccess(answer)) return undefined;
  const logo = `data:image/png;base64,${answer.value.providerImage}`;
  known.set(provider, logo);
  return logo;
}

/** Whom the number belongs to; the name alone where the picture is missing. */
export function ProviderLogo({ provider, namesLang }: { provider: string; namesLang?: boolean }) {
  const { value: logo, isAsking, ask } = useNewest(loadLogo);
  // Asks again when the provider changes, not at each drawing.
  useEffect(() => void ask(provider, namesLang), [ask, provider, namesLang]);
  if (logo) return <Image imageSource={{ uri: logo }} imageStyle={styles.logo} label={provider} />;
  // Nothing yet, or the name would flash before the picture.
  if (isAsking) return null;
  return <Text textLabel={provider} kind="small" strong />;
}

const styles = StyleSheet.create({ logo: { width: 68, height: 30 } });
