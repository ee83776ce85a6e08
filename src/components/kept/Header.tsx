import { HeaderBar, type HeaderTitle } from '../parts/HeaderBar';

/** A title alone. */
export const Header = (title: Omit<HeaderTitle, 'headerStyle'>) => <HeaderBar {...title} />;
