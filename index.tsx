import 'expo';

// Browsers run what stands above this line while they read the rest (scripts/splitFirstScript.ts).
import '@/core/start/data';

import '@/core/start';
