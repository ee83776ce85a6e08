export { DashboardBorrower } from './DashboardBorrower';
export { DashboardBorrowerNoLogin } from './DashboardBorrowerNoLogin';
export { DashboardNavigator } from './DashboardNavigator';
export { DashboardNavigatorNoLogin } from './DashboardNavigatorNoLogin';
export { MyAccount } from './drawer/MyAccount';
export { MyAccountNoLogin } from './drawer/MyAccountNoLogin';
export { NoLoginPage } from './NoLoginPage';
