import 'expo';

import '@/core/start';
