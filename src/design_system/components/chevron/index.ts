export { rtlAnglesRightIcon } from './rtlAnglesRightIcon';
export { rtlArrowLeftIcon } from './rtlArrowLeftIcon';
export { rtlChevronIcon } from './rtlChevronIcon';
export { rtlChevronLeftIcon } from './rtlChevronLeftIcon';
export { rtlSignInIcon } from './rtlSignInIcon';
