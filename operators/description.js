/**
 * Builds the yup schemas against which `checkOperator` reads an operator's settings, key by key.
 * Small helpers make single values that pair a rule with a `meta`, blocks nest these, and
 * `description` adds to `forApp` what only the build needs. `checkOperator` looks into `fields`,
 * `spec.optional` and `spec.meta` itself, so these steer it as much as yup's own validation does.
 * A key without `required()` may be left out, and `what` has to fit after "It is" in a message.
 */
const normalizeColor = require('@react-native/normalize-colors');
const { boolean, mixed, number, object, string, tuple } = require('yup');

// All that may stand in an operator's `operator.json`, as the types of the app know it, too. Where a value is missing
// or wrong, the build says what the key is for and gives the example. What is the operator's `own` can't stay as the
// demo operator has it.

const text = (what, example, pattern = /\S/) => string().matches(pattern).meta({ what, example });
/**
 * The second `meta` is merged into the first, so `what` and `example` stay. `isOwn` makes
 * `checkOperator` compare the value with the demo operator's at the same path, and refuse an equal
 * one when the demo settings are given.
 */
const own = (what, example, pattern = /\S/) => text(what, example, pattern).meta({ isOwn: true });
/**
 * Zero passes and a negative number doesn't. yup casts before it checks, so "16" in quotes, or
 * from an environment variable, is read as the number 16.
 */
const size = (what, example) => number().min(0).meta({ what, example });
/**
 * yup casts here too, so the text "true" from an environment variable becomes a boolean.
 */
const yesOrNo = (what) => boolean().meta({ what, example: true });
/**
 * yup runs such a test on absent values as well, so without the first half a colour that is left
 * out would fail. The result is compared with null because 0 is a colour, too: "transparent" gives
 * it. "navy" passes, and "#00A57" with its five digits doesn't.
 */
const isColour = (value) => value === undefined || normalizeColor(value) !== null;
/**
 * Takes whatever notation React Native knows, and isn't `own`, so the demo operator's colours may
 * stay.
 */
const colour = (what) => string().test('colour', isColour).meta({ what, example: '#00A573' });

/**
 * The scheme has to be there: "live.acme.example" fails. "http" passes this pattern, but
 * `checkOperator` refuses it before, unless the host is localhost.
 */
const ADDRESS = /^(https?|wss):\/\/[\w.-]+(:\d+)?(\/\S*)?$/;
/**
 * A port and a path may follow, as in "api.acme.example:8443/v1". A scheme fails, since only
 * digits may come after a colon, and so does a slash at the end.
 */
const HOST = /^[a-z\d][a-z\d.-]*(:\d+)?(\/[^\s/]+)*$/i;
const LINK_HOST = /^[a-z][a-z\d-]*(\.[a-z\d-]+)+$/;
/** Android's own files take no other colours. */
const HEX = /^#[\da-f]{6}$/i;

/**
 * "http" is a valid `schema` here, but `checkOperator` adds a fault for it if the demo settings
 * are given or the private host isn't localhost. `host` and `oauth` are required as blocks, too,
 * so a missing one is told once and not for each key in it. `operatorCountry` may also be null.
 */
const backend = object({
  schema: string()
    .oneOf(['https', 'http'])
    .required()
    .meta({ what: 'how the backend is reached', example: 'https' }),
  host: object({
    private: own('the host of the backend, without https://', 'api.acme.example', HOST).required(),
    public: own(
      'the host of the links that open the app, without https://',
      'charge.acme.example',
      LINK_HOST,
    ).required(),
  })
    .meta({ what: 'the "private" host of the backend and the "public" one of links' })
    .required(),
  oauth: object({
    id: own('the id by which the backend knows the app', 'acme-app').required(),
    secret: own('the secret that goes with that id', 'a-long-secret').required(),
  })
    .meta({ what: 'the "id" and the "secret" by which the backend knows the app' })
    .required(),
  operatorCountry: text(
    'the country of whoever has chosen none; without it drivers choose first',
    'NL',
    /^[A-Z]{2}$/,
  ).nullable(),
  internalAppVersion: text(
    'the version that the backend hears with each request; it may demand a newer one',
    '1.0.0',
  ).required(),
  // Empty texts are as good as none: nobody can choose a backend then.
  discover: object({
    endpoint: string().meta({ what: 'the list of backends', example: 'https://dev.acme.example' }),
    listInstancesPath: string().meta({ what: "the path to a backend's tenants", example: '/all' }),
    echoSubdomain: string().meta({
      what: 'what live updates put before the host',
      example: 'echo',
    }),
  })
    .meta({ what: 'where test builds find other backends' })
    .optional(),
  broadcast: object({
    endpoint: own('the address of live updates', 'https://live.acme.example', ADDRESS).required(),
    channel: own("the operator's name in live updates", 'acme').required(),
  })
    .meta({ what: 'the "endpoint" and the "channel" of live updates' })
    .required(),
}).meta({ what: 'where the backend is, and how it knows the app' });

/**
 * The block has to be there, but each service in it may be left out, so {} passes. Once
 * `onesignal` is given it needs its `appId`, and the message adds that "integration.onesignal" may
 * be left out. That a `clientId` needs an `iosUrlScheme` isn't said here: `checkOperator` demands
 * it, and finds the text for it by the path "integration.google.iosUrlScheme", which has to change
 * in both places. What stands under `facebook` is passed on unchecked.
 */
const integration = object({
  google: object({
    clientId: own(
      'the id of Google sign-in, of the kind "Web application"',
      '123-abc.apps.googleusercontent.com',
      /^[\w-]+\.apps\.googleusercontent\.com$/,
    ),
    iosUrlScheme: own(
      "the URL scheme that comes with Google's id for iPhones",
      'com.googleusercontent.apps.123-xyz',
      /^com\.googleusercontent\.apps\.[\w-]+$/,
    ),
    placesApiKey: own("the key of Google's search for places", 'a-places-key'),
    placesHost: own('another server for the search', 'https://places.acme.example', ADDRESS),
  })
    .meta({ what: "Google's services" })
    .optional(),
  facebook: mixed(),
  onesignal: object({
    appId: own(
      "the app's id at the push service",
      '1b9d6bcd-bbfd-4b2d-9b5d-ab8dfbbd4bed',
      /^[\da-f]{8}(-[\da-f]{4}){3}-[\da-f]{12}$/i,
    ).required(),
  })
    .meta({ what: 'the push service' })
    .optional(),
  bugsnag: object({
    apiKey: own(
      'the key of the error reporter',
      '0123456789abcdef0123456789abcdef',
      /^[\da-f]{32}$/i,
    ),
    codeBundleId: own('what error reports call this state of the code', 'acme-42'),
  })
    .meta({ what: 'the error reporter' })
    .optional(),
}).meta({ what: 'the services beside the backend; {} for none' });

/**
 * May be left out as a whole, but not in part: a shadow with nothing but `shadowColor` gives four
 * faults. The offsets are plain numbers and not a `size`, because a shadow may also lie to the
 * left or above, which takes a negative one.
 */
const shadow = object({
  shadowColor: colour('the colour of the shadow').required(),
  shadowOffset: object({
    width: number().required().meta({ what: 'how far the shadow lies aside', example: 0 }),
    height: number().required().meta({ what: 'how far the shadow lies below', example: 0 }),
  })
    .meta({ what: 'where the shadow lies', example: { width: 0, height: 0 } })
    .required(),
  shadowOpacity: size('the strength of the shadow, from 0 to 1', 1).required(),
  shadowRadius: size('the width of the shadow', 25).required(),
  elevation: size('the depth of the shadow on Android', 15).required(),
})
  .meta({ what: 'a shadow' })
  .optional();

/**
 * Serves both the light and the dark theme. No key is required, so an operator can change a single
 * colour. `gradientPrimary` is checked as one value: with one colour instead of two the fault is
 * told for the whole pair, with the text of the tuple, which is why the two colours in it get no
 * text of their own.
 */
const palette = object({
  loaderType: string()
    .oneOf([
      'flow',
      'bounce',
      'pulse',
      'swing',
      'chase',
      'wave',
      'circle',
      'circleFade',
      'grid',
      'fold',
    ])
    .meta({ what: 'the kind of spinner', example: 'flow' }),
  gradientPrimary: tuple([colour().required(), colour().required()]).meta({
    what: 'the two colours of filled buttons and pins',
    example: ['#00E9A3', '#009E3F'],
  }),
  colorPrimary: colour('the colour of links, frames and marks'),
  colorTextOnPrimary: colour('the colour of texts on buttons'),
  colorTextNormal: colour('the colour of texts'),
  colorTextMuted: colour('the colour of less important texts'),
  colorBase: colour('the colour behind all'),
  color1: colour('the colour of boxes'),
  color2: colour('the colour of pressed boxes'),
  color3: colour('the colour of lines'),
  colorInfo: colour('the colour of hints'),
  colorInfo30: colour('the colour behind hints'),
  colorSuccess: colour('the colour of success'),
  colorSuccess30: colour('the colour behind success'),
  colorWarning: colour('the colour of warnings'),
  colorWarning30: colour('the colour behind warnings'),
  colorDanger: colour('the colour of errors'),
  colorDanger30: colour('the colour behind errors'),
  shadows: object({ shadowPrimary: shadow, shadowSecondary: shadow })
    .meta({ what: 'the shadows' })
    .optional(),
})
  .meta({ what: 'the colours of a theme' })
  .optional();

/**
 * Ends up in a message: a wrong `spacingS` is answered with "It is a size in points, such as 16.
 * It may be left out."
 */
const SIZE = 'a size in points';
/**
 * Only a text that isn't blank is asked for. Whether the folder holds a font of that name isn't
 * checked here.
 */
const FONT = 'the name of a font in the folder "fonts"';

/**
 * Nothing in it is required, so {} passes. The choices are compared letter by letter: "light"
 * fails as a `theme`, and `checkOperator` then offers "LIGHT". The two colours of the loading
 * screen follow different rules: "navy" will do for `textColor`, but `backgroundColor` needs six
 * hex digits, such as "#FFFFFF".
 */
const theme = object({
  themeConfig: object({
    theme: string()
      .oneOf(['LIGHT', 'DARK', 'SYSTEM'])
      .meta({ what: 'the theme until the driver chooses one', example: 'LIGHT' }),
    light: palette,
    dark: palette,
    spacingXXS: size(SIZE, 4),
    spacingXS: size(SIZE, 8),
    spacingS: size(SIZE, 16),
    spacingM: size(SIZE, 32),
    spacingL: size(SIZE, 64),
    spacingItemsGroup: size(SIZE, 1),
    componentSizeXS: size(SIZE, 14),
    componentSizeS: size(SIZE, 20),
    componentSizeM: size(SIZE, 32),
    componentSizeL: size(SIZE, 44),
    roundnessBorderRadius: size('the radius of corners', 8),
    maxFontSizeScale: size('how much larger the phone may make texts', 1.35),
    overlayBackgroundColor: colour('the colour over what an open menu covers'),
  })
    .meta({ what: 'the themes' })
    .optional(),
  loadingScreenConfig: object({
    backgroundColor: text('the colour of the loading screen', '#FFFFFF', HEX),
    textColor: colour(
      "the colour of the loading screen's spinner, and of the logo's shapes without a fill",
    ),
    isAnimated: yesOrNo('whether anything moves on the loading screen'),
    isLogoFadeAnimation: yesOrNo('whether the logo fades in'),
    isLogoScaleAnimation: yesOrNo('whether the logo grows'),
    animationDuration: size('the milliseconds of that movement', 1000),
  })
    .meta({ what: 'the loading screen' })
    .optional(),
  chargingAnimation: string()
    .oneOf(['battery', 'car'])
    .meta({ what: 'what a running charge shows', example: 'car' }),
  pinMarkerProgressType: string()
    .oneOf(['bar', 'circle'])
    .meta({ what: 'how pins show what is free', example: 'circle' }),
  onboardingImage: object({
    darkOverlayOpacity: number().meta({
      what: 'how much black lies on the picture behind the sign-in, from 0 to 0.9',
      example: 0.8,
    }),
    lightOverlayOpacity: number().meta({
      what: 'how much white lies on the picture behind the sign-in, from 0 to 0.9',
      example: 0.9,
    }),
  })
    .meta({ what: 'how much of the picture behind the sign-in shows' })
    .optional(),
  fonts: object({
    fontFamily: text('a family of fonts in the folder "fonts"', 'Lato'),
    fontsHeadingsH1FontFamily: text(FONT, 'Lato-Bold'),
    fontsHeadingsH1FontSize: size(SIZE, 20),
    fontsHeadingsH2FontFamily: text(FONT, 'Lato-Bold'),
    fontsHeadingsH2FontSize: size(SIZE, 16),
    fontsBodyBigFontFamily: text(FONT, 'Lato-Regular'),
    fontsBodyBigFontSize: size(SIZE, 14),
    fontsBodySmallFontFamily: text(FONT, 'Lato-Regular'),
    fontsBodySmallFontSize: size(SIZE, 12),
    fontsSmallTextTinyFontFamily: text(FONT, 'Lato-Regular'),
    fontsSmallTextTinyFontSize: size(SIZE, 10),
    fontsSmallTextMiniatureFontFamily: text(FONT, 'Lato-Regular'),
    fontsSmallTextMiniatureFontSize: size(SIZE, 8),
    fontsControlsLargeFontFamily: text(FONT, 'Lato-Regular'),
    fontsControlsLargeFontSize: size(SIZE, 14),
    fontsControlsSmallFontFamily: text(FONT, 'Lato-Regular'),
    fontsControlsSmallFontSize: size(SIZE, 12),
  })
    .meta({ what: 'the fonts' })
    .optional(),
  // Some records have these. Nothing reads them.
  theme: mixed(),
  style: mixed(),
}).meta({ what: 'the colours, fonts and pictures; {} for the usual ones' });

/** A variable of the environment. Its value stays there, also when the native project is made. */
const variable = (what, example) =>
  object({
    env: text('the name of the variable', example, /^[A-Za-z_]\w*$/).required(),
  }).meta({ what: `the variable that holds ${what}`, example: { env: example } });

const native = object({
  version: text('the version that the stores show', '1.0.0', /^\d+(\.\d+){0,2}$/),
  buildNumber: number()
    .integer()
    .min(1)
    .meta({ what: 'a number that the stores have never had', example: 42 }),
  androidMapsKey: own("the key of Google's map on Android", 'an-android-key').required(),
  iosMapsKey: own("the key of Google's map on iPhones", 'an-iphone-key').required(),
  appleTeamId: own('the Apple team that signs the app', 'A1B2C3D4E5', /^[A-Z\d]{10}$/).required(),
  auth0Domain: own("the host of the operator's single sign-on", 'login.acme.example', LINK_HOST),
  androidSigning: object({
    keystore: variable('the path to the keystore', 'KEYSTORE').required(),
    password: variable('its password', 'KEYSTORE_PASSWORD').required(),
    alias: variable('the name of the key in it', 'KEY_ALIAS').required(),
    keyPassword: variable(
      'the password of the key, if it has another one',
      'KEY_PASSWORD',
    ).optional(),
  })
    .optional()
    .meta({ what: 'the key that signs releases for Android' }),
}).meta({ what: 'what only the native projects need' });

/** It comes with the app, where everybody can read it. */
const forApp = object({
  name: own("the name under the app's icon", 'Acme Charge').required(),
  backend: backend.required(),
  integration: integration.required(),
  theme: theme.required(),
});

/** The rest stays with whoever builds. */
const description = forApp.shape({
  bundleId: own(
    "the app's id in both stores, for ever: words of letters and digits, with dots between them",
    'com.acme.charge',
    /^[a-z][a-z\d]*(\.[a-z][a-z\d]*)+$/i,
  ).required(),
  colour: text('the colour behind the icon on Android', '#00A573', HEX).required(),
  native: native.required(),
});

// `description` is built from `forApp`, so a key added to `forApp` is known to both, and one added
// in the `shape` call to `description` alone.
module.exports = { description, forApp };
