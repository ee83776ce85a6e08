import { DoneMark } from '../../../components/DoneMark';
import { FirstLook } from '../../../components/FirstLook';
import { Foot } from '../../../components/Foot';
import { Message } from '../../../components/Message';
import { Page } from '../../../components/Page';
import { RouterDirector } from '../../../core/navigation/RouterDirector';

/** Says that an account has been created. */
export const Confirmation = () => (
  <FirstLook>
    <Page
      look="navy"
      title="Login"
      foot={<Foot button={{ label: 'LOGIN', action: () => RouterDirector('USERS_PAGE') }} />}
    >
      <Message
        picture={<DoneMark />}
        title="Your account has been created"
        text="Congratulations! Your account is now active. Please login to continue"
      />
    </Page>
  </FirstLook>
);
