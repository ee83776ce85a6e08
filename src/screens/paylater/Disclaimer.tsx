/*
 * Explains the programme and leads on to the registration. Somebody who isn't signed in gets the
 * sign-in prompt instead, which is drawn at the end of the page.
 */
import { Foot } from '../../components/Foot';
import { FormHeading } from '../../components/form';
import { Points } from '../../components/Points';
import { ProgrammePage } from '../../components/ProgrammePage';
import { Text } from '../../components/Text';
import { isSignedIn } from '../../core/isSignedIn';
import { RouterDirector } from '../../core/navigation/RouterDirector';
import { useSignInPrompt } from '../../features/signUp/useSignInPrompt';
import { t } from '../../i18n/t';

/** What the programme is, how it is used and who may apply. */
export function Disclaimer() {
  const { askToSignIn, signInPrompt } = useSignInPrompt();
  // Asks at the moment of the press, not when the page is drawn, so somebody who has signed in
  // since then goes straight on.
  const goOn = () => (isSignedIn() ? RouterDirector('PAYLATER_REGISTRATION_NAVIGATOR') : askToSignIn());
  return (
    <ProgrammePage title="Kelvora Program" foot={<Foot button={{ label: t('next_button'), action: goOn }} />}>
      <Text textLabel={t('body_1')} kind="body" />
      <FormHeading text="paylater_how" />
      <Points text={t('body_2')} />
      <FormHeading text="paylater_who" />
      <Points text={t('body_3')} />
      {signInPrompt}
    </ProgrammePage>
  );
}
