import { render, screen } from '@testing-library/react-native';

import { EVSEActiveSessionInfo } from './EVSEActiveSessionInfo';

test('a battery tells nothing of when the charge has begun', () => {
  render(<EVSEActiveSessionInfo evse={{ socPercent: '40', startedAt: null } as never} />);
  expect(screen.getByText('40%')).toBeOnTheScreen();
  expect(screen.queryByText(/^Started/)).toBeNull();
});
