export { MainNavigationComponent } from './MainNavigationComponent';
