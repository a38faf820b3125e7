export { ReConsentTermsStackComponent } from '../navigators/ReConsentTermsStack';
export { UserSetupNavigationComponent } from '../navigators/UserSetupStack';
export { MainNavigationComponent } from './MainNavigationComponent';
