// Runs in each worker before its tests.
const hosts = process.env.MIRVO_HOSTS!.split(',');
process.env.MIRVO_HOST = hosts[Number(process.env.JEST_WORKER_ID) - 1];
