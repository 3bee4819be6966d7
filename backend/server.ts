/*
 * Puts the practice backend together as one Fastify server whose data lives in memory. Every area
 * gets the same `getState` and adds its routes; a reset swaps the whole state for a newly seeded
 * one. Errors and unknown addresses are answered here for all areas, and the built app is served
 * only if a folder is given.
 */
import compress from '@fastify/compress';
import files from '@fastify/static';
import fastify, { type FastifyInstance } from 'fastify';
import { createApi, Stop } from './api';
import { addCampaigns } from './areas/campaigns';
import { addClerks } from './areas/clerks';
import { addCollection } from './areas/collection';
import { addCompanies } from './areas/companies';
import { addConfig } from './areas/config';
import { addCustomers } from './areas/customers';
import { addDealerOrders } from './areas/dealerOrders';
import { addDealers } from './areas/dealers';
import { addDeliveries } from './areas/deliveries';
import { addFigures } from './areas/figures';
import { addFiles } from './areas/files';
import { addItems } from './areas/items';
import { addLeads } from './areas/leads';
import { addMessages } from './areas/messages';
import { addNetwork } from './areas/network';
import { addOrders } from './areas/orders';
import { addResourceBoard } from './areas/resourceBoard';
import { addResources } from './areas/resources';
import { addSamples } from './areas/samples';
import { addStores } from './areas/stores';
import { addTargets } from './areas/targets';
import { addUsers } from './areas/users';
import { addWarehouses } from './areas/warehouses';
import { addWorkOrders } from './areas/workOrders';
import { addFinance } from './finance';
import { addOffice } from './office';
import { addOrganisation } from './organisation';
import { addPractice } from './practice';
import { addPurchases } from './purchase';
import { type State, seed } from './state';

const areas = [
  addMessages,
  addUsers,
  addCompanies,
  addConfig,
  addFiles,
  addPurchases,
  addOffice,
  addStores,
  addFigures,
  addResourceBoard,
  addResources,
  addTargets,
  addCustomers,
  addOrders,
  addItems,
  addWarehouses,
  addWorkOrders,
  addDealerOrders,
  addDealers,
  addDeliveries,
  addNetwork,
  addClerks,
  addSamples,
  addCollection,
  addCampaigns,
  addOrganisation,
  addLeads,
  addFinance,
];

interface PracticeServer {
  server: FastifyInstance;
  /**
   * Ask anew for each use. After a reset, a `State` that was kept from before is no longer the one
   * the server works with.
   */
  getState: () => State;
}

/** The practice backend; with `site` it also serves the built app from that folder. */
export function createServer(site?: string): PracticeServer {
  // The limit of 20 million bytes replaces Fastify's far smaller default. Closing the server also
  // ends connections that are still open, so it doesn't wait for idle clients.
  const server = fastify({ bodyLimit: 20_000_000, forceCloseConnections: true });
  let state = seed();
  const getState = () => state;

  // A `Stop` brings its own status and reply. Errors with a status code, such as a body over the
  // limit, show their message; any other is logged and answered with 500 and a general text, so
  // its details stay in the log.
  server.setErrorHandler((error: Error & { statusCode?: number }, _request, reply) => {
    if (error instanceof Stop) return reply.code(error.status).send(error.reply);
    if (!error.statusCode) console.error(error);
    return reply
      .code(error.statusCode ?? 500)
      .send({ message: error.statusCode ? error.message : '服务器内部错误' });
  });
  addPractice(server, () => {
    state = seed();
  });
  if (site) {
    server.register(compress);
    // `cacheControl: false` keeps the plugin from setting its own header. Files under `/assets/`
    // may be kept for a year, while `index.html` goes out without this header, since its name
    // stays the same from build to build.
    server.register(files, {
      root: site,
      preCompressed: true,
      cacheControl: false,
      // A built file is named after its content.
      setHeaders: (reply, path) => {
        if (path.includes('/assets/')) reply.header('cache-control', 'public, max-age=31536000, immutable');
      },
    });
  }
  const api = createApi(server, getState);
  for (const add of areas) add(api, server, getState);
  server.setNotFoundHandler((request, reply) => {
    // True when a 404 is due: for calls to the API, and for everything if no app is served. Other
    // addresses, such as one opened directly inside the app, get `index.html`.
    const known = request.url.startsWith('/api/') || !site;
    return known ? reply.code(404).send({ message: '接口不存在' }) : reply.sendFile('index.html');
  });
  return { server, getState };
}
