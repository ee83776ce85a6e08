import { Foot } from '../../components/Foot';
import { Message } from '../../components/Message';
import { Notice } from '../../components/Notice';
import { Page, type PageProps } from '../../components/Page';
import { PagePop } from '../../core/navigation/RouterDirector';
import { t } from '../../i18n/t';
import type { usePlaceCheck } from './usePlaceCheck';

type Place = ReturnType<typeof usePlaceCheck>;

/** Says that no photo can be sent while the phone may not tell its place, and lets it be allowed. */
export const PlaceNotice = ({ isRefused, allow }: Place) =>
  isRefused ? <Notice tone="wrong" text={t('place_refused')} way={{ label: t('place_allow'), action: allow }} /> : null;

/** The same in place of a page that is there for photos alone. */
export const PlacePage = ({ allow, ...page }: Pick<Place, 'allow'> & Omit<PageProps, 'children' | 'foot'>) => (
  <Page
    {...page}
    foot={
      <Foot
        button={{ label: t('place_allow'), action: allow }}
        second={{ label: t('LABEL_GLOBAL_CAPS_CLOSE'), action: PagePop }}
      />
    }
  >
    <Message tone="wrong" icon={{ iconName: 'times-circle' }} text={t('place_refused')} />
  </Page>
);
