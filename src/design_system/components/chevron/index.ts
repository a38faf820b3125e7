export { rtlArrowLeftIcon } from './rtlArrowLeftIcon';
export { rtlChevronIcon } from './rtlChevronIcon';
export { rtlChevronLeftIcon } from './rtlChevronLeftIcon';
