import {
  resetPostSignUpFlow,
  selectStatePostSignUpFlow,
} from '@/backend/user-setup/userSetupSlice';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { useAppDispatch, useAppSelector } from '@/core/store';

/** Leads a new user from one step of his set-up to the next, and after the last one into the app. */
export function useNextStepPostSignUpFlow() {
  const dispatch = useAppDispatch();
  const { navigate, isFocused } = useAppNavigation();
  const { stepsPostSignUpFlow, stepIndexPostSignUpFlow } =
    useAppSelector(selectStatePostSignUpFlow);

  const nextStepPostSignUpFlow = () => {
    // The second press of two finds the next screen on its way.
    if (!isFocused()) return;
    const nextStep = stepsPostSignUpFlow[stepIndexPostSignUpFlow + 1];
    if (nextStep) navigate(nextStep);
    else dispatch(resetPostSignUpFlow());
  };
  return { nextStepPostSignUpFlow };
}
