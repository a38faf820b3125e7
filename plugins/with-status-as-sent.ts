import { withMainApplication, type ConfigPlugin } from 'expo/config-plugins';

const START = '    loadReactNative(this)\n';

/** No server can send this one. */
const HIDDEN = 1407;

const SHOW_STATUS = `    com.facebook.react.modules.network.NetworkingModule.setCustomClientBuilder { builder ->
      builder.addInterceptor { chain ->
        val response = chain.proceed(chain.request())
        if (response.code == ${HIDDEN}) response.newBuilder().code(407).build() else response
      }
      builder.addNetworkInterceptor { chain ->
        val response = chain.proceed(chain.request())
        val isFromProxy = chain.connection()?.route()?.proxy?.type() == java.net.Proxy.Type.HTTP
        if (response.code != 407 || isFromProxy) response
        else response.newBuilder().code(${HIDDEN}).build()
      }
    }
`;

/**
 * Android's HTTP client takes the status 407 for a proxy's, and gives no answer at all where there is none.
 * The backend sends it for a card that can't be used: so it passes that client under another number.
 */
const withStatusAsSent: ConfigPlugin = (config) =>
  withMainApplication(config, (mod) => {
    const { contents } = mod.modResults;
    if (!contents.includes(START)) throw new Error('MainApplication starts no React Native');
    if (!contents.includes(SHOW_STATUS)) {
      mod.modResults.contents = contents.replace(START, SHOW_STATUS + START);
    }
    return mod;
  });

export default withStatusAsSent;
