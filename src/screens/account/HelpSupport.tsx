/*
 * Lists the contact channels and hands the chosen one over to another app. `loadContacts` starts
 * when the page opens, and the observer renders again when `helpSupportStore` changes. The
 * channels from the store come first; the rows for mail, FAQ, website, branches and location are
 * fixed and don't wait for the loading. The FAQ stays inside the app, while the other rows go
 * through `handOver`, which reports a failed hand-over.
 */
import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { HeaderPlain } from '../../components/headers/HeaderPlain';
import { FooterDashboard } from '../../components/home/FooterDashboard';
import { PageContainer } from '../../components/PageContainer';
import { Text } from '../../components/Text';
import { Colors } from '../../components/theme/colors';
import { tell } from '../../core/dialogs';
import { ExternalLinks } from '../../core/ExternalLinks';
import { RouterDirector } from '../../core/navigation/RouterDirector';
import { settings } from '../../core/settings';
import { helpSupportStore } from '../../features/help/helpSupportStore';
import { loadContacts } from '../../features/help/loadContacts';
import { openChannel, splitChannel } from '../../features/help/openChannel';
import { TermConditionAndVersion } from '../../features/serverTexts/TermConditionAndVersion';
import { t } from '../../i18n/t';
import { composeMail, openLink, openMap } from '../../platform/links/links';
import { HelpRow } from './HelpRow';

/** Hands over to another app; says so when there is none for it. */
async function handOver(taken: Promise<boolean>): Promise<void> {
  // The opener's promise yields whether an app took the request; false brings the message, true
  // needs no word.
  if (!(await taken)) tell(t('help_no_app'));
}

/** Every way to reach the service, for borrowers and guests, with or without a connection. */
export const HelpSupport = observer(function HelpSupport() {
  // `void` drops the promise, since React would take anything returned from an effect for its
  // clean-up function.
  useEffect(() => void loadContacts(), []);
  // Read during the render, which is what makes MobX track both values; read just inside a tap's
  // action, they would not bring a new render.
  const { contact_us2, email } = helpSupportStore;
  return (
    <PageContainer>
      <HeaderPlain look="white" textLabel={t('LABEL_HELP_CENTER')} showHomeButton={false} />
      <View style={styles.band}>
        <Text textLabel={t('LABEL_CONTACT_US')} kind="small" strong />
      </View>
      <ScrollView style={styles.rest} contentContainerStyle={styles.rows}>
        {contact_us2.map(channel => {
          // One channel text yields both lines of the row. The row's key joins type and id, so
          // channels of different types may share an id without a clash.
          const [title, description] = splitChannel(channel);
          return (
            <HelpRow
              key={`${channel.iconType} ${channel.id}`}
              picture={channel.imageIcon}
              icon={channel.iconType === 'Telephone' ? 'phone' : 'chat'}
              title={title}
              description={description}
              action={() => handOver(openChannel(channel))}
            />
          );
        })}
        <HelpRow
          icon="email"
          title={t('LABEL_GLOBAL_EMAIL')}
          description={email}
          action={() => handOver(composeMail({ to: email, body: '[Insert your problem here]' }))}
        />
        <HelpRow icon="question-answer" title={t('HS_FAQ')} action={() => RouterDirector('WEBVIEW_FAQ')} />
        <HelpRow
          icon="language"
          title={t('HS_WEBSITE_KELVORA')}
          action={() => handOver(openLink(ExternalLinks.KELVORA_WEBSITE))}
        />
        <HelpRow
          icon="location-on"
          title={t('HS_BRANCH')}
          action={() => handOver(openLink(ExternalLinks.KELVORA_BRANCH))}
        />
        <HelpRow
          icon="location-on"
          title={t('HS_LOCATION')}
          action={() => handOver(openMap({ ...settings.officePosition, label: 'Kelvora' }))}
        />
      </ScrollView>
      <View style={styles.terms}>
        <TermConditionAndVersion />
      </View>
      <FooterDashboard />
    </PageContainer>
  );
});

/**
 * `rest` takes the height left over, so the channels scroll while the band above and the terms and
 * footer below stay in place.
 */
const styles = StyleSheet.create({
  band: { paddingHorizontal: 16, paddingVertical: 10, backgroundColor: Colors.GREY_V2 },
  rest: { flex: 1 },
  rows: { paddingHorizontal: 16 },
  terms: { borderTopWidth: 1, borderColor: Colors.SHADE_GREY },
});
