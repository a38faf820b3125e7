export { rtlChevronIcon } from './rtlChevronIcon';
export { rtlChevronLeftIcon } from './rtlChevronLeftIcon';
