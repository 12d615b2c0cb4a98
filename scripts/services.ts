import { startWorld } from '../server/startWorld'

// The services alone, as `npm start` runs them.
void startWorld({ port: Number(process.env.PORT) })
