import type * as Configuration from './themeConfiguration';

const load = (theme: object) => {
  let configuration!: typeof Configuration;
  jest.isolateModules(() => {
    jest.doMock('@operator', () => ({ theme }));
    configuration = jest.requireActual<typeof Configuration>('./themeConfiguration');
  });
  return configuration.themeConfigurationSettings;
};

test('what an operator leaves out has its default, also within a block', () => {
  expect(load({})).toEqual({
    themeConfig: { theme: 'LIGHT' },
    loadingScreenConfig: {
      backgroundColor: '#FFFFFF',
      textColor: '#00A573',
      isAnimated: true,
      isLogoFadeAnimation: false,
      isLogoScaleAnimation: false,
      animationDuration: 1000,
    },
    chargingAnimation: 'car',
    pinMarkerProgressType: 'circle',
    onboardingImage: {},
  });
  const light = { colorPrimary: 'navy' };
  expect(
    load({ themeConfig: { light }, loadingScreenConfig: { isAnimated: false } }),
  ).toMatchObject({
    themeConfig: { theme: 'LIGHT', light },
    loadingScreenConfig: { textColor: 'navy', isAnimated: false, animationDuration: 1000 },
  });
});
