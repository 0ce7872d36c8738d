import '@/ui/theme.css'
// Not with its component: the home screen's code would wait for a stylesheet of its own.
import '@/shell/pages/route-preview.css'
import { startApp } from './start-up/start-app'

void startApp()
