import { DevelopmentPage } from './DevelopmentPage';
import { ExportedPage } from './ExportedPage';
import { startStandInHost } from './startStandInHost';

const port = Number(process.env.PORT || 8081);
/** Set by the browser tests, whose page must not change when somebody saves a file. */
const keepsPage = Boolean(process.env.KEEP_PAGE);

startStandInHost(port, keepsPage ? new ExportedPage() : new DevelopmentPage())
  .then((address) => console.log(`Ready on ${address}`))
  .catch((error: NodeJS.ErrnoException) => {
    console.error(
      error.code === 'EADDRINUSE'
        ? `Port ${port} is taken. Stop the program that uses it, or choose another port: PORT=${port + 1} npm start`
        : error.message,
    );
    process.exit(1);
  });
