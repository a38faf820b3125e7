export { ReConsentTermsStackComponent } from '../navigators/ReConsentTermsStack';
export { MainNavigationComponent } from './MainNavigationComponent';
