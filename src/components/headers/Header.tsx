import { HeaderBar, type HeaderTitle } from './HeaderBar';

/** A title alone. */
export const Header = (title: Omit<HeaderTitle, 'headerStyle'>) => <HeaderBar {...title} />;
