export { Slider, type SliderProps } from './Slider';
export { SliderSlotValue, type SliderSlotValueProps } from './SliderSlotValue';
