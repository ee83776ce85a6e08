import { HeaderBar, type HeaderTitle } from '../headers/HeaderBar';

/** A title alone. */
export const Header = (title: Omit<HeaderTitle, 'headerStyle'>) => <HeaderBar {...title} />;
