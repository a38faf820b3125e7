export { Slider } from './Slider';
export { SliderSlotValue } from './SliderSlotValue';
