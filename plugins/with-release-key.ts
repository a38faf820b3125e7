/*
 * Changes the app's build.gradle so that release builds take their key from environment variables.
 * One helper writes the signing configuration, another the check that goes to the end of the file,
 * and the plugin puts both in once. Only the variables' names are written; Gradle reads their
 * values when it runs.
 */
import { withAppBuildGradle, type ConfigPlugin } from 'expo/config-plugins';

import type { Operator } from '../operators/types';

type Signing = Operator['native']['androidSigning'];

const CONFIGURATIONS = 'signingConfigs {\n';
/** A new project signs releases with a key that everybody has. */
const RELEASE = /(release \{[^}]*signingConfig signingConfigs\.)debug/;

/** Gradle reads the variables itself, so that no file holds a password. */
function describeKey(signing: Signing) {
  // Even without a key this entry must exist, as the release build type refers to it; the check
  // below stops the release.
  if (!signing) return '        release {}\n';
  // Without a `keyPassword`, the variable of `password` serves for both.
  const { keystore, password, alias, keyPassword = password } = signing;
  return `        release {
            def keystore = System.getenv('${keystore.env}')
            storeFile = keystore ? new File(projectRoot).toPath().resolve(keystore).toFile() : null
            storePassword = System.getenv('${password.env}')
            keyAlias = System.getenv('${alias.env}')
            keyPassword = System.getenv('${keyPassword.env}')
        }
`;
}

/**
 * An empty list is false in Groovy. The check waits for the task graph, so debug builds need no
 * key.
 */
const describeRelease = (signing: Signing) => `
def releaseVariables = [${Object.values(signing ?? {})
  .map(({ env }) => `'${env}'`)
  .join(', ')}]

gradle.taskGraph.whenReady { tasks ->
    if (!tasks.hasTask("\${project.path}:preReleaseBuild")) return
    if (!releaseVariables) {
        throw new GradleException('A release needs a key: name it in native.androidSigning of the operator.json.')
    }
    def missing = releaseVariables.findAll { !System.getenv(it) }
    if (missing) throw new GradleException("The key of releases needs in the environment: \${missing.join(', ')}.")
}

// Gradle doesn't see when settings or texts have changed, and would keep an older bundle.
tasks.matching { it.name.startsWith('createBundle') }.configureEach {
    outputs.upToDateWhen { false }
}
`;

/** Releases for Android are signed with the operator's own key, or not made at all. */
const withReleaseKey: ConfigPlugin<{ signing: Signing }> = (config, { signing }) =>
  withAppBuildGradle(config, (mod) => {
    const { contents } = mod.modResults;
    // `describeRelease` writes this name even without a key, so a second run changes nothing.
    if (contents.includes('releaseVariables')) return mod;
    if (!contents.includes(CONFIGURATIONS) || !RELEASE.test(contents)) {
      throw new Error('android/app/build.gradle has no signing of releases');
    }
    // The inserted block is now the first `release {`, but the pattern can't pass its closing
    // brace, so it still finds the build type.
    mod.modResults.contents =
      contents
        .replace(CONFIGURATIONS, CONFIGURATIONS + describeKey(signing))
        .replace(RELEASE, '$1release') + describeRelease(signing);
    return mod;
  });

export default withReleaseKey;
